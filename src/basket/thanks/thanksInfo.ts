/*
 * Reads a placed order out of the session data in the basket state and shapes it for the
 * confirmation page. getThanksInfo looks up each part by its rel; freight, address and product
 * lines are then turned into display texts, while the other parts pass through unchanged. The
 * freight text depends on the selected brand, so the locale must be chosen beforehand.
 */
import { getBffData } from '../store/bffData'
import { findBffPayload } from '../bff/readers'
import type { BasketState } from '../store/basketStore'
import { formatCepWithDash } from '../texts/addressLines'
import { getLocale } from '../texts/getLocale'

type Address = Partial<
  Record<
    | 'id'
    | 'recipientName'
    | 'address'
    | 'number'
    | 'additionalInfo'
    | 'neighborhood'
    | 'city'
    | 'state'
    | 'zipCode',
    string
  >
>
type Freight = { freightOptionId?: string; lowerBoundBusinessDays?: number; upperBoundBusinessDays?: number }
type Service = { id: string; optionId?: string; salesPrice?: number }
/**
 * A line as the session sends it; lineOf turns it into the shape that the product cell and service
 * rows take.
 */
type Line = {
  productName?: string
  productType?: string
  imageUrl?: string
  salesPrice?: number
  originalPrice?: number
  quantity?: number
  upperDeliveryTime?: number
  services?: Service[]
}
export type PlacedHeader = {
  orderId?: string
  customerEmail?: string
  actions?: { rel?: string; payload?: { barcode?: string; minhaContaDeeplink?: string } }[]
}
type Sum = { quantity?: number; price?: number }
export type PlacedSummary = {
  total?: number
  discounts?: { id?: string; price?: number }[]
  freight?: { price?: number }
  prime?: { status?: string; price?: number }
  products?: Sum
  services?: Sum
  payment?: { installmentQuantity?: number; interestAmount?: number }
}
export type PaymentMethod = {
  rel?: string
  payload?: {
    amount?: number
    creditCardBrand?: string
    finalNumbers?: string
    expirationDate?: string
    installmentQuantity?: number
    installmentAmount?: number
    interestRate?: number
    name?: string
    leftAmount?: number
    cashback?: number
  }
}

/** Everything that the session says about an order that was just placed. */
export function getThanksInfo(state: BasketState) {
  // Lists are read with [] as fallback, since they are mapped without a further check.
  const read = <Payload>(rel: string, fallback?: Payload) =>
    findBffPayload<Payload>(getBffData(state), rel, fallback)
  return {
    header: read<PlacedHeader>('header'),
    freightTimeMessage: buildFreightMessage(read<Freight>('freight')),
    deliveryAddress: buildAddress(read<Address>('deliveryAddress')),
    lines: read<Line[]>('lines', []).map(lineOf),
    summary: read<PlacedSummary>('summary'),
    paymentMethods: read<PaymentMethod[]>('payment-methods', []),
    footer: read<{ ebitLink?: string; termsDeepLink?: string }>('footer'),
  }
}

/**
 * Renames the image and the service price, and fills in defaults. An upper time of 1 gives 'em até
 * 1 dia', 3 gives 'em até 3 dias'.
 */
const lineOf = ({ imageUrl, upperDeliveryTime, services = [], ...line }: Line) => ({
  productName: line.productName,
  productType: line.productType,
  image: imageUrl,
  salesPrice: line.salesPrice,
  originalPrice: line.originalPrice,
  quantity: line.quantity ?? 0,
  services: services.map(({ id, optionId = '', salesPrice: price }) => ({
    id,
    productSku: '',
    optionId,
    price,
  })),
  freightTimeMessage: `em até ${upperDeliveryTime} ${upperDeliveryTime === 1 ? 'dia' : 'dias'}`,
})

export function buildFreightMessage({
  freightOptionId = '',
  lowerBoundBusinessDays,
  upperBoundBusinessDays,
}: Freight) {
  // An option without a name in the locale leaves this part empty and keeps the days. For the
  // brand pilo, EXPRESS with bounds 3 and 7 gives 'Pra já', two spaces and '(de 3 à 7 dias
  // úteis)'.
  const name = getLocale().freight.optionsId[freightOptionId] ?? ''
  const days = createFreightBusinessDaysMessage(lowerBoundBusinessDays, upperBoundBusinessDays, 'até ')
  return `${name}  (${days})`
}

export function createFreightBusinessDaysMessage(
  from: number | string = 0,
  to: number | string = 0,
  prefix = '',
) {
  // Bounds may be numbers or numeric strings; whatever doesn't parse counts as 0, which means no
  // bound.
  const [lower, upper] = [Number(from) || 0, Number(to) || 0]
  if (!lower && !upper) return 'algum erro ocorreu'
  // Checked before the range because the singular needs its own wording.
  if (upper === 1) return `${prefix}1 dia útil`
  // A range needs a lower bound that is above 0 and below the upper one. So 3 and 7 give 'de 3 à 7
  // dias úteis', while 5 and 5, or 0 and 5, give only the upper bound after the prefix.
  return lower && lower < upper ? `de ${lower} à ${upper} dias úteis` : `${prefix}${upper} dias úteis`
}

/** An address on up to three lines, without empty ones. */
export function buildAddress({ id, recipientName, zipCode = '', ...place }: Address) {
  const { address, number, additionalInfo, neighborhood = '', city, state } = place
  // Only a code of exactly 8 characters gets a dash: '11010000' becomes '11010-000'. Others, such
  // as one that already has its dash, stay as they are.
  const cep = zipCode.length === 8 ? formatCepWithDash(zipCode) : zipCode
  // Only the middle line can turn out blank, as the others contain fixed punctuation. 'Apto 2' and
  // 'Centro' give 'Apto 2 - Centro'.
  const lines = [
    `${address}, ${number}`,
    (additionalInfo ? `${additionalInfo} - ` : '') + neighborhood,
    `${city} - ${state} / ${cep}`,
  ]
  // The zipCode is returned as received; the dash appears only in the address text.
  return { id, recipientName, zipCode, address: lines.filter((line) => line.trim()).join('\n') }
}
