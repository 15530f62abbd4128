import type { BrandKey } from '../../core/brand'

type Hues = Record<BrandKey, string>
const done: Hues = { ovra: '#40CD28', teka: '#08DD5E', pilo: '#249948', vrun: '#99E200' }
const onItsWay: Hues = { ovra: '#24CBFF', teka: '#00ADEF', pilo: '#054ADA', vrun: '#1793C9' }
const notice: Hues = { ovra: '#F2C832', teka: '#FFCC00', pilo: '#FFCC1C', vrun: '#FDCC03' }
const cancelled: Hues = { ovra: '#E60014', teka: '#DD3341', pilo: '#DA1E28', vrun: '#D81966' }

const hues: Record<string, Hues> = {
  DELIVERED: done,
  PICKED_UP: done,
  WARRANTY_ISSUED: done,
  ORDER_INCLUDED: onItsWay,
  EXCHANGE_INCLUDED: onItsWay,
  WAITING_RELEASE: onItsWay,
  WAITING_DELIVERY: onItsWay,
  PAYMENT_APPROVED: onItsWay,
  INVOICE_CREATED: onItsWay,
  ITENS_SENT: onItsWay,
  CHECKING_STOCK: onItsWay,
  PICKUP_READY: onItsWay,
  IMPORTANT_INFO: notice,
  CANCELLED: cancelled,
}

/** The colour of a delivery's status. */
export function statusColor(status: string | undefined, brand: BrandKey) {
  const byBrand = status && Object.hasOwn(hues, status) ? hues[status] : undefined
  return byBrand ? (byBrand[brand] ?? byBrand.ovra) : '#e03b24'
}
