/*
 * Turns the freight service's answer into the quote that the page stores. `readFreight` picks the
 * known fields from the unknown body, and `readQuote` then lists the options, adds their texts and
 * works out the warning and the store delivery mark.
 */
import { fieldsOf, listOf, readNumber, readText, readTexts } from '../../core/answers'
import type { DeliveryTime } from '../../offers'
import type { ProductConfiguration } from '../config/productConfiguration'
import type { FreightQuote, ProductFreightOption } from '../store/entities/freightRecord'
import { formatOptions, isCrossDelivery } from './deliveryOptions'
import { formatDateRange, formatDeadline, formatName, formatPrice, formatTotalPrice } from './deliveryWords'
import type { FreightProductLine } from './freightLines'
import { isShipFromStore } from './shipFromStore'

type FreightAnswer = Pick<FreightQuote, 'id' | 'cep' | 'options'> & {
  readonly warnings?: readonly { readonly code?: string }[]
}
const time = fieldsOf<DeliveryTime>({
  businessDays: readNumber,
  lowerBoundBusinessDays: readNumber,
  hours: readNumber,
  date: readText,
  text: readText,
})
export const readFreight = fieldsOf<FreightAnswer>({
  id: readText,
  cep: readText,
  options: listOf<ProductFreightOption>(
    { id: readText, price: readNumber, priceWithoutPromotion: readNumber, eta: time, warehouses: readTexts },
    'id',
  ),
  warnings: listOf<{ code?: string }>({ code: readText }),
})

type Quoted = {
  quoted: FreightAnswer
  headers: Readonly<Partial<Record<string, string>>>
  lines: readonly FreightProductLine[]
  configuration: ProductConfiguration
  isPrime: boolean
}

/**
 * The back end's quote with the delivery options that the page lists, in its order and with their texts. Throws when
 * the answer has neither options nor warnings.
 */
export function readQuote({ quoted, headers, lines, configuration, isPrime }: Quoted): FreightQuote {
  // An answer with warnings alone passes, and gives a quote with an empty list of options.
  if (!quoted.options?.length && !quoted.warnings?.length) throw new Error('No quote')
  const experiment = headers['x-experiment']
  // `formatOptions` settles which options remain and their order; the texts are then added to
  // those.
  const options = formatOptions(configuration, quoted.options ?? []).map((option) => ({
    ...option,
    ...wordsOf(option, lines, configuration),
  }))
  const quote = { ...quoted, options }
  // Cross delivery is looked for in the options as received and takes precedence over the first
  // warning. `SFS` is worked out from the listed options instead.
  return {
    ...quote,
    warning: isCrossDelivery(quoted.options ?? []) ? 'CROSS_DELIVERY' : quoted.warnings?.[0]?.code,
    ...(experiment === undefined ? {} : { experiment: readJson(experiment) || '' }),
    SFS: isShipFromStore(quote, isPrime, configuration),
  }
}

/**
 * With a price of 9.9 and one line of 100, the price reads "R$ 9,90" and the total "R$ 109,90".
 * The date range comes from the eta's text, not from its date.
 */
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

/**
 * Gives undefined for text that isn't JSON, so that a malformed experiment header doesn't cost the
 * customer the quote.
 */
function readJson(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}
