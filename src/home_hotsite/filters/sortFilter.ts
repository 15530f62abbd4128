import { Constants, getSortByValues, getV2SortByKeyWithValue } from '../../core/listing_rules'
import { sortFilteredProductsRequestPath, type SearchAggregation } from '../../listing'
import { readQuery } from '../../platform/address'

/** The ways to sort, as a filter among the others. */
export function sortFilter(request: string | undefined, selected: string | undefined): SearchAggregation[] {
  if (!request || !selected) return []
  const asked = request.includes(Constants.SOURCE_TIRVU)
    ? readQuery(request).find(([name]) => name === 'sortBy')?.[1]
    : undefined
  const options = getSortByValues().map((title) => {
    const key = getV2SortByKeyWithValue(title)
    return {
      title,
      value: `sort=${key}`,
      count: 1,
      filtered: key === (asked || selected),
      _links: { self: { href: sortFilteredProductsRequestPath(request, key) } },
    }
  })
  return [{ id: 'sort', type: 'sort', title: 'Ordenar', filtered: false, options }]
}
