/*
 * Turns raw delivery values into the Portuguese texts of a quote. The first functions format an
 * id, a price or an eta; the message functions then read the formatted fields of an option, so
 * they need an option that has been through that step. A missing field gives no error.
 */
import { getDeadlineLabel, type DeliveryTime } from '../../offers'
import { formatMoney } from '../../design_kit'
import { formatDate } from '../../core/formats'
import type { ProductConfiguration } from '../config/productConfiguration'
import type { ProductFreightOption } from '../store/entities/freightRecord'
import { isPresale } from './deliveryOptions'
import type { FreightProductLine } from './freightLines'

/** How long a delivery takes, such as "2 a 5 dias úteis". */
export function formatDeadline(id: string | undefined, eta?: DeliveryTime | null) {
  if (id === 'SCHEDULED') return 'A agendar'
  if (id === 'GUARANTEED' && eta?.date) return `Até ${formatDate(eta.date)}`
  return getDeadlineLabel(eta)
}

export const formatPrice = (price?: number | null) => (price === 0 ? 'grátis' : formatMoney(price))

/**
 * The Map holds just the contract's own entries, so an id can't match a property inherited from
 * Object. An id without a name is shown as it is.
 */
export const formatName = ({ freight }: ProductConfiguration, id: string) =>
  new Map(Object.entries(freight.contract)).get(id) ?? id

/**
 * The sum starts at the delivery price: 9.9 for delivery and one line of 100 give 109.9. A line
 * without a price adds 0.
 */
export const formatTotalPrice = (lines: readonly FreightProductLine[], price = 0) =>
  formatMoney(lines.reduce((sum, { salesPrice = 0 }) => sum + salesPrice, price))

/** Splits a delivery text at its first digit, where its dates begin. */
export function formatDateRange(text = '') {
  // "Até 24/12" gives "Até " and "24/12". A text without a digit that has something after it
  // doesn't match, and becomes `textType` whole, with no range.
  const [, textType = text, textRange] = /^(.*?)(\d.+)$/s.exec(text) ?? []
  return { textType, textRange }
}

type Wording = [configuration: ProductConfiguration, option: ProductFreightOption, launchDate?: string | null]

export function getTimeToDeliveryMessageMobile(...[configuration, option, launchDate]: Wording) {
  const days = option.formattedDays ?? ''
  return launchDate && isPresale(configuration, option) ? `${days} após ${formatDate(launchDate)}` : days
}

export const getTimeToDeliveryMessageDesktop = (...[configuration, option, launchDate]: Wording) =>
  (option.formattedDays ?? '') + presaleMark(configuration, option, launchDate)

export const getTimeToDeliveryMessageRange = (...[configuration, option, launchDate]: Wording) =>
  (option.formattedDateRange?.textRange ?? '') + presaleMark(configuration, option, launchDate)

export const getTimeToDeliveryMessageType = (option: ProductFreightOption) =>
  option.formattedDateRange?.textType

const presaleMark = (...[configuration, option, launchDate]: Wording) =>
  launchDate && isPresale(configuration, option) ? '*' : ''
