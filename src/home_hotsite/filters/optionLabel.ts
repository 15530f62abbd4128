import { formatPriceRangeFilter, isPrice } from '../../core/listing_rules'
import type { AggregationOption, SearchAggregation } from '../../listing'

export type Filter = SearchAggregation & { options: AggregationOption[] }

export function isRating({ id }: SearchAggregation) {
  const name = id.toLowerCase()
  return ['rating', 'avaliacao', 'rate'].includes(name) || name.includes('rating_average')
}

/** The text of a chip; an option without one has no chip. A chosen option always has a text, so that it can be removed. */
export function optionLabel(filter: SearchAggregation, { title = '', count, filtered }: AggregationOption) {
  if (isPrice(filter)) return formatPriceRangeFilter(title, count || filtered)
  if (!isRating(filter)) return title
  if (title === '5.0:5.0') return ' '
  return title.startsWith('0') ? '' : 'e acima'
}

/** How many stars a chip of a rating shows. */
export const starsOf = (filter: SearchAggregation, { title = '' }: AggregationOption) =>
  isRating(filter) ? Math.max(0, Math.min(5, Math.trunc(Number(title.split('.')[0])) || 0)) : 0
