/*
 * Describes the expected answer of the voucher service field by field, nested as page, lists and
 * vouchers. The types only say what a page looks like; these readers are what is applied to the
 * answer.
 */
import { recordOf, listOf, readNumber, readText } from '../../core/answers'
import { wholeList } from '../session/requests'
import type { Voucher, VoucherList, VouchersResult } from './VoucherList'

/**
 * A field added to Voucher needs its reader here too.
 */
const voucher = recordOf<Voucher>({
  code: readText,
  availableValue: readText,
  labelAvailableValue: readText,
  totalValue: readText,
  labelTotalValue: readText,
  status: readText,
  labelStatus: readText,
  validationDate: readText,
  labelValidationDate: readText,
  labelButton: readText,
  labelButtonMessage: readText,
  sacId: readText,
  action: readText,
  alertErrorTitle: readText,
  alertErrorMessage: readText,
})

/** A page of the customer's vouchers. */
export const readVouchers = recordOf<VouchersResult>({
  vouchersList: wholeList(
    listOf(
      recordOf<VoucherList>({ id: readText, title: readText, message: readText, values: listOf(voucher) }),
    ),
  ),
  quantity: readNumber,
})
