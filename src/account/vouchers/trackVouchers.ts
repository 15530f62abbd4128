/*
 * Reports a loaded page as a page view, with its vouchers joined into a single text.
 */
import { bugsNag } from '../session/notes'
import { removeSpecialCharsBFF as clean, trackPageLoad } from '../session/trackPageLoad'
import type { Voucher, VouchersResult } from './VoucherList'

/** Tells analytics which vouchers a page of the list brought. */
export function trackVouchers({ vouchersList = [] }: VouchersResult) {
  bugsNag('Voucher', { function: 'logAnalytics' })
  const vouchers = vouchersList.flatMap(({ values }) => values ?? [])
  trackPageLoad('Vales', { vales: vouchers.map(describe).join('|') })
}

/**
 * Gives "value|status|date". When nothing is left, the total stands in: an available value cleaned
 * to "0" and a total of "R$ 30.00" are reported with the total.
 */
function describe({ availableValue, totalValue, status, validationDate }: Voucher) {
  const left = clean(availableValue) ?? '0'
  const value = left === '0' && totalValue ? clean(totalValue) : left
  return `${value}|${status || '<sem status>'}|${clean(validationDate) ?? ''}`
}
