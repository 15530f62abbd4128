import type { AggregationOption } from '../../listing'
import {
  amountOf,
  findFilteredOption,
  ownSearch,
  rangeOf,
  type ToysChoice,
  type ToysSearch,
} from './toysRules'

/** An amount as the search writes it: "1500.0" for "1.500,00". */
export function formatPriceForAPI(price: string) {
  const amount = amountOf(price)
  return Number.isInteger(amount) ? amount.toFixed(1) : String(amount)
}

/** The option with another range; nothing where the search offers no range to choose from. */
export function normalizePriceFilter(
  option: AggregationOption | undefined,
  low: string,
  high: string,
  { price: id, hasLinks }: ToysSearch = ownSearch,
) {
  const old = rangeOf(option)
  if (!option || !old.length) return undefined
  const range = `${low}:${high}`
  if (!hasLinks) return { id, value: range, title: range, count: 0 }
  const written = (text: string) => withBounds(text, old, [low, high])
  const [self, velkor] = [option._links?.self?.href, option._links?.velkor?.href]
  if (!self || !velkor) return undefined
  const _links = { self: { href: written(self) }, velkor: { href: written(velkor) } }
  return { ...option, id, value: range, title: written(option.title ?? range), count: 0, _links }
}

/**
 * Replaces the first occurrence of each old bound in a text, from the end on, so that a new bound is never taken for an
 * old one.
 */
function withBounds(text: string, old: string[], bounds: string[]) {
  const places = old.map((bound, index) => ({ at: text.indexOf(bound), bound, next: bounds[index] ?? '' }))
  return places
    .filter(({ at }) => at >= 0)
    .toSorted((one, other) => other.at - one.at)
    .reduce((rest, { at, bound, next }) => rest.slice(0, at) + next + rest.slice(at + bound.length), text)
}

export function getSelectedFilters(choice: ToysChoice, search: ToysSearch = ownSearch) {
  const { minPrice, maxPrice, initialPrice, finalPrice, minPriceFilter } = choice
  const gender = findFilteredOption(choice.genders)
  const age = findFilteredOption(choice.recommendedAges)
  const [low = '', high = ''] = [initialPrice || minPrice, finalPrice || maxPrice].map(formatPriceForAPI)
  const price =
    initialPrice || finalPrice ? normalizePriceFilter(minPriceFilter, low, high, search) : undefined
  return [
    ...(gender ? [{ ...gender, id: search.gender }] : []),
    ...(age ? [{ ...age, id: search.age }] : []),
    ...(price ? [price] : []),
  ]
}

/**
 * The chosen filters, and where their products are listed: a query for the page's own listing, whose link is encoded
 * as a whole, or the site's own path, which names all three.
 */
export function setupFiltersResult(choice: ToysChoice, search?: ToysSearch, isApp = true) {
  const selectedFilters = getSelectedFilters(choice, search)
  const [gender, age, price] = selectedFilters
  if (!isApp && gender && age && price) {
    const path = `/f/genero-${gender.value}/idade-recomendada-${encodeURI(age.value)}/g/preco-${price.value}?ordenacao=relevance`
    return { path: path.replace(/\s/g, '-'), selectedFilters }
  }
  const parameters = selectedFilters.map(
    ({ id, value }) => `filter=${JSON.stringify({ id, value, fixed: false })}`,
  )
  return { path: `?${[...parameters, 'ordenacao=relevance'].join('&')}`, selectedFilters }
}
