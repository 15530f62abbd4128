import type { DeliveryTime } from '../../offers'
import type { ProductConfiguration } from '../config/productConfiguration'
import { isEnabled } from '../config/isEnabled'

/** A way of delivery as quoted, with the texts that were made for it. */
export type ProductFreightOption = {
  readonly id?: string
  readonly price?: number
  readonly priceWithoutPromotion?: number
  readonly eta?: DeliveryTime | null
  /** 1 on the way that the back end recommends. */
  readonly default?: number | boolean
  readonly crossDelivery?: boolean
  readonly warehouses?: readonly string[]
  readonly formattedDays?: string
  readonly formattedPrice?: string
  readonly formattedPriceWithoutPromotion?: string
  readonly formattedName?: string
  readonly formattedTotalPrice?: string
  readonly formattedDateRange?: { readonly textType: string; readonly textRange?: string }
}
export type FreightQuote = {
  readonly options?: readonly ProductFreightOption[]
  readonly id?: string
  readonly cep?: string
  /** 0 when the page asked by itself, without the customer typing a postal code. */
  readonly typed?: number | boolean | string
  readonly message?: string
  readonly warning?: string
  /** What the quote's own experiment drew. */
  readonly experiment?: unknown
  readonly isSelectedFromAddresses?: boolean
  /** The type of the page that asked. */
  readonly origin?: string
  /** Whether a store delivers within hours. */
  readonly SFS?: boolean
}
/** What is known of a quote: on its way, answered or failed. */
export type FreightEntry = {
  readonly isLoading?: boolean
  /** The postal code that was asked for last, for whom, and at which prices. */
  readonly askedFor?: string
  readonly error?: unknown
  readonly options?: FreightQuote
  readonly message?: string
}
type Options = readonly ProductFreightOption[]

/** The options that the page lists, in its order. */
export const formatOptions = ({ freight }: ProductConfiguration, options: Options = []) =>
  freight.sort.flatMap((id) => freightOptionsByType(options, id))

export const freightOptionsByType = (options: Options = [], id: string) =>
  options.filter((option) => option.id === id)

export const getCheapestFreight = (options?: Options) => lowest(options, ({ price }) => price)
export const getFastestFreight = (options?: Options) => lowest(options, ({ eta }) => eta?.businessDays)

/** The first option with the lowest value; those without a value come last. */
const lowest = (options: Options = [], value: (option: ProductFreightOption) => number | undefined) =>
  options.reduce<ProductFreightOption>(
    (best, option) => ((value(option) ?? Infinity) < (value(best) ?? Infinity) ? option : best),
    options[0] ?? {},
  )

export const isDeliveredInThreeHours = ({ eta }: ProductFreightOption = {}) =>
  typeof eta?.hours === 'number' && eta.hours <= 3

export const isCrossDelivery = (options: Options = []) => options.some(({ crossDelivery }) => crossDelivery)

export const isPresale = ({ feature }: ProductConfiguration, option?: ProductFreightOption) =>
  isEnabled(feature.freightPresale) && Boolean(option?.eta?.presale)

export const isPrimeOption = ({ formattedName, id }: ProductFreightOption) =>
  [formattedName, id].some((text) => text?.includes('PRIME'))

export const hasPrimeOptions = (entry?: FreightEntry) =>
  Boolean(entry?.options?.options?.some(({ id }) => id?.includes('PRIME')))

type Replacements = Readonly<Partial<Record<string, readonly string[]>>>
/** The subscribers' own options, any of which takes the place of a common one. */
const primeReplacements: Replacements = { CONVENTIONAL: ['CONVENTIONALPRIME'], KELM: ['KELMPRIME'] }
/** The same where all options stand side by side. */
const primeReplacementsInTable: Replacements = {
  CONVENTIONAL: ['CONVENTIONALPRIME', 'FASTPRIME', 'KELMPRIME'],
  FAST: ['FASTPRIME'],
  KELM: ['KELMPRIME'],
}

/** The quote's options, for subscribers without those that they get on better terms. */
export const filterFreightForPrimeUser = (isPrime: boolean | undefined, entry?: FreightEntry) =>
  withoutReplaced(isPrime, entry?.options?.options ?? [], primeReplacements)

/** The options that the delivery table lists. */
export const listedOptions = (isPrime: boolean, options: Options) =>
  withoutReplaced(isPrime, options, primeReplacementsInTable)

function withoutReplaced(isPrime: boolean | undefined, options: Options, replacements: Replacements) {
  const has = (wanted: string) => options.some(({ id }) => id === wanted)
  return isPrime ? options.filter(({ id = '' }) => !replacements[id]?.some(has)) : options
}
