import type { ProductConfiguration } from '../config/productConfiguration'
import { isEnabled } from '../config/isEnabled'
import type { ProductFreightOption, FreightEntry } from '../store/entities/freightRecord'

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
/** The subscribers' options that replace each common one. */
const primeReplacements: Replacements = { CONVENTIONAL: ['CONVENTIONALPRIME'], KELM: ['KELMPRIME'] }
/** The same for the table of all options. */
const primeReplacementsInTable: Replacements = {
  CONVENTIONAL: ['CONVENTIONALPRIME', 'FASTPRIME', 'KELMPRIME'],
  FAST: ['FASTPRIME'],
  KELM: ['KELMPRIME'],
}

/** The quote's options. For subscribers, their own options replace the common ones. */
export const filterFreightForPrimeUser = (isPrime: boolean | undefined, entry?: FreightEntry) =>
  withoutReplaced(isPrime, entry?.options?.options ?? [], primeReplacements)

/** The options that the delivery table lists. */
export const listedOptions = (isPrime: boolean, options: Options) =>
  withoutReplaced(isPrime, options, primeReplacementsInTable)

function withoutReplaced(isPrime: boolean | undefined, options: Options, replacements: Replacements) {
  const has = (wanted: string) => options.some(({ id }) => id === wanted)
  return isPrime ? options.filter(({ id = '' }) => !replacements[id]?.some(has)) : options
}
