/*
 * Picks the delivery filters out of those that a search offers and builds the requests that toggle
 * them. The ids and option values to look for are read from the configuration on each call, with
 * built-in lists as defaults. A filter is found by its id, then its option by value, and the
 * option's own link is appended to a base address. Where the filter or its option is missing, the
 * result is undefined rather than an error.
 */
import { readList } from '../../core/config'
import { hotsiteExtras, type HotsiteConfigs } from '../settings'

/** One choice of a filter; its link toggles it in the search that offered it. */
export type AggregationOption = {
  value: string
  title?: string
  count?: number
  filtered?: boolean
  /** Where the search leads with the option pressed; `velkor` is the site's own address. */
  _links?: { self?: { href?: string }; velkor?: { href?: string } }
  /** Only in the category tree. */
  options?: AggregationOption[]
}

/** A filter that the search back end offers for a result. */
export type SearchAggregation = {
  _id?: string
  id: string
  title?: string
  type?: string
  filtered?: boolean
  options?: AggregationOption[]
}
type Aggregations = readonly SearchAggregation[] | null | undefined

export const getCategoryFilterIds = ({ categoryFilterIds }: HotsiteConfigs) =>
  readList(categoryFilterIds, ['categoria', 'category.id'])

export const getPrimeFilterIds = () =>
  readList(hotsiteExtras().primeFilterIds, ['entrega', 'variation.delivery', 'delivery_type'])
export const getPrimeFilterOptionValues = () =>
  readList(hotsiteExtras().primeFilterOptionValues, ['prime', 'omais|entrega'])
export const getOneDayDeliveryFilterIds = () =>
  readList(hotsiteExtras().oneDayDeliveryFilterIds, ['one_day_delivery'])
export const getOneDayDeliveryFilterOptionValues = () =>
  readList(hotsiteExtras().oneDayDeliveryFilterOptionValues, ['3501|1_day_delivery'])

export const getPrimeFilter = (aggregations: Aggregations) => find(aggregations, getPrimeFilterIds())
export const getOneDayDeliveryFilter = (aggregations: Aggregations) =>
  find(aggregations, getOneDayDeliveryFilterIds())

export const getPrimeFilterOption = (aggregations: Aggregations) =>
  findOption(getPrimeFilter(aggregations), getPrimeFilterOptionValues())
export function getOneDayDeliveryFilterOption(aggregations: Aggregations) {
  const filter = getOneDayDeliveryFilter(aggregations)
  // Falls back to the filter's first option where no configured value matches, which the prime
  // option doesn't do. A filter whose only option has the value `x` thus still gives that option.
  return findOption(filter, getOneDayDeliveryFilterOptionValues()) ?? filter?.options?.[0]
}

export const getPrimeFilterEndpoint = (aggregations: Aggregations, base: string) =>
  toggle(base, getPrimeFilterOption(aggregations))
export const getOneDayDeliveryFilterEndpoint = (aggregations: Aggregations, base: string) =>
  toggle(base, getOneDayDeliveryFilterOption(aggregations))

/**
 * The order of the answer decides, not that of the ids: the first filter whose id is anywhere in
 * the list wins.
 */
const find = (aggregations: Aggregations, ids: readonly string[]) =>
  aggregations?.find(({ id }) => ids.includes(id))
const findOption = (filter: SearchAggregation | undefined, values: readonly string[]) =>
  filter?.options?.find(({ value }) => values.includes(value))

function toggle(base: string, option: AggregationOption | undefined) {
  const link = option?._links?.self?.href
  // The link is joined to the base as it stands, with no slash added or removed. Without a link
  // the result is falsy, not the bare base.
  return link && base + link
}
