import { formatMoney, formatProductPriceNumber } from '../../core/formats'
import type { AggregationOption, SearchAggregation } from '../../listing'

type Aggregations = readonly SearchAggregation[] | null | undefined
type GenderOption = AggregationOption & { image: string }
export type ToysGroup = 'genders' | 'recommendedAges'
export type PriceField = 'initialPrice' | 'finalPrice'
export type GenderImages = { girlImage?: string; boyImage?: string; unissexImage?: string }

/** What a listing's search calls its filters, and how the form writes amounts. */
export type ToysSearch = Record<'gender' | 'age' | 'price', string> & {
  amount: (text: string) => string
  /** Whether a chosen price range must also be written into the links of the search, without which it has no effect. */
  hasLinks?: boolean
}
export const ownSearch: ToysSearch = {
  gender: 'extra.GENERO',
  age: 'extra.IDADERECOMENDADA',
  price: 'variation.price',
  amount: (text) => text && `R$ ${formatMoney(text)}`,
  hasLinks: true,
}

/** What the form offers. */
type ToysOffer = {
  genders?: GenderOption[]
  recommendedAges?: AggregationOption[]
  minPrice: string
  maxPrice: string
  /** The search's own price range, as the template for a chosen one. */
  minPriceFilter?: AggregationOption
}
/** The same with what the customer chose in it. */
export type ToysChoice = ToysOffer & Record<PriceField, string> & { showError: boolean }

const genders = ['menina', 'menino', 'unissex']
const ages = ['até 12 meses', '1 a 2 anos', '3 a 4 anos', '5 a 7 anos', '8 a 11 anos', '12 a 17 anos']
const smallestRange = 10

export const filteredAgregations = (aggregations: Aggregations, id?: string) =>
  id ? aggregations?.find((aggregation) => aggregation.id === id)?.options : undefined

export const findFilteredOption = (options: readonly AggregationOption[] | undefined) =>
  options?.find(({ filtered }) => filtered)

export function getGenderImage(gender: string, { girlImage, boyImage, unissexImage }: GenderImages) {
  const images = new Map([
    ['menina', girlImage],
    ['menino', boyImage],
    ['unissex', unissexImage],
  ])
  return images.get(gender) ?? ''
}

/** What the search knows of its toys, in the order of the form. */
export const offerOf = (
  aggregations: Aggregations,
  images: GenderImages,
  search: ToysSearch = ownSearch,
): ToysOffer => ({
  genders: normalizeGenders(filteredAgregations(aggregations, search.gender), images),
  recommendedAges: normalizeRecommendedAges(filteredAgregations(aggregations, search.age)),
  ...getPriceLimits(filteredAgregations(aggregations, search.price), search),
})

const normalizeGenders = (options: AggregationOption[] | undefined, images: GenderImages) =>
  inOrder(options, genders)?.map((option) => ({ ...option, image: getGenderImage(option.value, images) }))

const normalizeRecommendedAges = (options?: AggregationOption[]) =>
  inOrder(options, ages)?.map((option) =>
    option.value === 'até 12 meses' ? { ...option, title: 'até 1 ano' } : option,
  )

function inOrder(options: readonly AggregationOption[] = [], values: readonly string[]) {
  const offered = values.flatMap((value) => options.find((option) => option.value === value) ?? [])
  return offered.length ? offered : undefined
}

function getPriceLimits(options: AggregationOption[] = [], { amount }: ToysSearch) {
  const [low] = rangeOf(options[0])
  const [, high] = rangeOf(options.at(-1))
  return {
    minPrice: low ? amount(low) : 'R$ 0,00',
    maxPrice: high ? amount(high) : 'R$ 99.999,00',
    minPriceFilter: options[0],
  }
}

/** The bounds of a price range. */
export const rangeOf = (option?: AggregationOption) =>
  option?.value.includes(':') ? option.value.split(':') : []

/** The group after a press: it holds one choice at most, and a second press takes it back. */
export const changeOption = <Option extends AggregationOption>(
  pressed: AggregationOption | undefined,
  group: readonly Option[] | undefined,
): Option[] =>
  (pressed &&
    group?.map((option) => ({ ...option, filtered: option.value === pressed.value && !option.filtered }))) ??
  []

export const numbersOfString = (text: string) => text.replace(/\D/g, '')

export const amountOf = (price: string) => formatProductPriceNumber({ price })

/** Whether the range is too narrow, or upside down. */
export const validatePrices = (
  minPrice: string,
  maxPrice: string,
  initialPrice: string,
  finalPrice: string,
) => amountOf(finalPrice || maxPrice) < amountOf(initialPrice || minPrice) + smallestRange

export const canHideButton = (choice: ToysChoice) =>
  choice.showError ||
  !(
    findFilteredOption(choice.genders) ||
    findFilteredOption(choice.recommendedAges) ||
    choice.initialPrice ||
    choice.finalPrice
  )
