import { Constants } from '../../core/listing_rules'
import type { SearchAggregation } from '../../listing'

type Orders = { quodraFilterIndexArray?: string[]; tirvuFilterIndexArray?: string[] }

/** The filters in the configured order of the index that was searched; those that it doesn't name follow. */
export function orderFilters(filters: SearchAggregation[], request = '', orders: Orders = {}) {
  const isQuodra = request.includes(Constants.SOURCE_QUODRA)
  const isTirvu = !isQuodra && request.includes(Constants.SOURCE_TIRVU)
  const order = (isQuodra && orders.quodraFilterIndexArray) || (isTirvu && orders.tirvuFilterIndexArray) || []
  const end = order.findIndex((name) => !name)
  const rest = [...filters]
  const placed = order.slice(0, end < 0 ? undefined : end).flatMap((name) => {
    const index = rest.findIndex(({ id }) =>
      isQuodra ? id.toLowerCase() === name : id.toLowerCase().includes(name),
    )
    return index < 0 ? [] : rest.splice(index, 1)
  })
  return [...placed, ...rest]
}
