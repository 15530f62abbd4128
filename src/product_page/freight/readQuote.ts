import type { ProductConfiguration } from '../config/productConfiguration'
import type { FreightQuote, ProductFreightOption } from '../store/entities/freightRecord'
import { formatOptions, isCrossDelivery } from './deliveryOptions'
import { formatDateRange, formatDeadline, formatName, formatPrice, formatTotalPrice } from './deliveryWords'
import type { FreightProductLine } from './freightLines'
import { isShipFromStore } from './shipFromStore'

export type FreightAnswer = Pick<FreightQuote, 'id' | 'cep' | 'options'> & {
  readonly warnings?: readonly { readonly code?: string }[] | null
}
type Quoted = {
  answer: FreightAnswer
  headers: Readonly<Partial<Record<string, string>>>
  lines: readonly FreightProductLine[]
  configuration: ProductConfiguration
  isPrime: boolean
}

/**
 * The back end's quote with the ways of delivery that the page lists, in its order and worded for customers. It fails
 * where the answer holds neither a quote nor a reason for none.
 */
export function readQuote({ answer, headers, lines, configuration, isPrime }: Quoted): FreightQuote {
  if (!answer.options && !answer.warnings?.length) throw new Error('No quote')
  const experiment = headers['x-experiment']
  const options = formatOptions(configuration, answer.options ?? []).map((option) => ({
    ...option,
    ...wordsOf(option, lines, configuration),
  }))
  const quote = { ...answer, options }
  return {
    ...quote,
    warning: isCrossDelivery(answer.options ?? []) ? 'CROSS_DELIVERY' : answer.warnings?.[0]?.code,
    ...(experiment === undefined ? {} : { experiment: readJson(experiment) || '' }),
    SFS: isShipFromStore(quote, isPrime, configuration),
  }
}

const wordsOf = (
  { id = '', price, priceWithoutPromotion, eta }: ProductFreightOption,
  lines: readonly FreightProductLine[],
  configuration: ProductConfiguration,
) => ({
  formattedDays: formatDeadline(id, eta),
  formattedPrice: formatPrice(price),
  formattedPriceWithoutPromotion: formatPrice(priceWithoutPromotion),
  formattedName: formatName(configuration, id),
  formattedTotalPrice: formatTotalPrice(lines, price),
  formattedDateRange: formatDateRange(eta?.text),
})

function readJson(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}
