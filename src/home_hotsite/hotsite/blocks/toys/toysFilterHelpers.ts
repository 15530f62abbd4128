import type { ComponentData } from '../../../../core/api'
import { formatMoney, formatProductPriceNumber } from '../../../../core/formats'
import type { AggregationOption, SearchAggregation, SearchFilter } from '../../../../listing'

type Aggregations = readonly SearchAggregation[] | null | undefined
type GenderOption = AggregationOption & { image: string }
export type ToysGroup = 'genders' | 'recommendedAges'
export type PriceField = 'initialPrice' | 'finalPrice'

/** What the form offers, and what the customer chose in it. */
export type ToysChoice = Record<PriceField, string> & {
  genders?: GenderOption[]
  recommendedAges?: AggregationOption[]
  minPrice: string
  maxPrice: string
  /** The range that a chosen one is written after. */
  minPriceFilter?: AggregationOption
  showError: boolean
}

const ids = { gender: 'dovrik[GENERO]', age: 'dovrik[IDADERECOMENDADA]', price: 'price_salessolution' }
const genders = ['menina', 'menino', 'unissex']
const ages = ['até 12 meses', '1 a 2 anos', '3 a 4 anos', '5 a 7 anos', '8 a 11 anos', '12 a 17 anos']
const smallestRange = 10

export const filteredAgregations = (aggregations: Aggregations, id?: string) =>
  id ? aggregations?.find((aggregation) => aggregation.id === id)?.options : undefined

export const findFilteredOption = (options: readonly AggregationOption[] | undefined) =>
  options?.find(({ filtered }) => filtered)

export function getGenderImage(gender: string, { girlImage, boyImage, unissexImage }: ComponentData) {
  const images = new Map([
    ['menina', girlImage],
    ['menino', boyImage],
    ['unissex', unissexImage],
  ])
  return String(images.get(gender) ?? '')
}

export const normalizeGenders = (aggregations: Aggregations, component: ComponentData) =>
  inOrder(filteredAgregations(aggregations, ids.gender), genders)?.map((option): GenderOption => ({
    ...option,
    image: getGenderImage(option.value, component),
  }))

export const normalizeRecommendedAges = (aggregations: Aggregations) =>
  inOrder(filteredAgregations(aggregations, ids.age), ages)?.map((option) =>
    option.value === 'até 12 meses' ? { ...option, title: 'até 1 ano' } : option,
  )

function inOrder(options: readonly AggregationOption[] = [], values: readonly string[]) {
  const offered = values.flatMap((value) => options.find((option) => option.value === value) ?? [])
  return offered.length ? offered : undefined
}

export function getPriceLimits(aggregations: Aggregations) {
  const options = filteredAgregations(aggregations, ids.price) ?? []
  const [low] = rangeOf(options[0])
  const [, high] = rangeOf(options.at(-1))
  return {
    min: low ? formatMoney(low) : 'R$ 0,00',
    max: high ? formatMoney(high) : 'R$ 99.999,00',
    minFilter: options[0],
  }
}
const rangeOf = (option?: AggregationOption) => (option?.value.includes(':') ? option.value.split(':') : [])

/** The group after a press: it holds one choice at most, and a second press takes it back. */
export const changeOption = <Option extends AggregationOption>(
  pressed: AggregationOption | undefined,
  group: readonly Option[] | undefined,
): Option[] =>
  (pressed &&
    group?.map((option) => ({ ...option, filtered: option.value === pressed.value && !option.filtered }))) ??
  []

export const numbersOfString = (text: string) => text.replace(/\D/g, '')

const amountOf = (price: string) => formatProductPriceNumber({ price })

/** Whether the range is too narrow, or upside down. */
export const validatePrices = (
  minPrice: string,
  maxPrice: string,
  initialPrice: string,
  finalPrice: string,
) => amountOf(finalPrice || maxPrice) < amountOf(initialPrice || minPrice) + smallestRange

export const canHideButton = (choice: Omit<ToysChoice, 'minPrice' | 'maxPrice'>) =>
  choice.showError ||
  !(
    findFilteredOption(choice.genders) ||
    findFilteredOption(choice.recommendedAges) ||
    choice.initialPrice ||
    choice.finalPrice
  )

/** An amount as the search writes it: "1500.0" for "1.500,00". */
export function formatPriceForAPI(price: string) {
  const amount = amountOf(price)
  return Number.isInteger(amount) ? amount.toFixed(1) : String(amount)
}

/** The option with another range; nothing where the search offers no range to choose from. */
export function normalizePriceFilter(option: AggregationOption | undefined, low: string, high: string) {
  if (!rangeOf(option).length) return undefined
  const range = `${low}:${high}`
  return { id: ids.price, value: range, title: range, count: 0 }
}

export function getSelectedFilters(choice: ToysChoice): SearchFilter[] {
  const { minPrice, maxPrice, initialPrice, finalPrice, minPriceFilter } = choice
  const gender = findFilteredOption(choice.genders)
  const age = findFilteredOption(choice.recommendedAges)
  const [low, high] = [initialPrice || minPrice, finalPrice || maxPrice].map(formatPriceForAPI)
  const price =
    initialPrice || finalPrice ? normalizePriceFilter(minPriceFilter, low ?? '', high ?? '') : undefined
  return [
    ...(gender ? [{ ...gender, id: ids.gender }] : []),
    ...(age ? [{ ...age, id: ids.age }] : []),
    ...(price ? [price] : []),
  ]
}

/** The chosen filters, and the query that lists their products. The link that carries it is encoded as a whole. */
export function setupFiltersResult(choice: ToysChoice) {
  const selectedFilters = getSelectedFilters(choice)
  const parameters = selectedFilters.map(
    ({ id, value }) => `filter=${JSON.stringify({ id, value, fixed: false })}`,
  )
  return { path: `?${[...parameters, 'ordenacao=relevance'].join('&')}`, selectedFilters }
}
