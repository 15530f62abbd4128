import { numberOfSelectedFilters } from '../../core/listing_rules'
import { getCategoryFilterIds } from '../search/aggregations'
import type { SearchResponse } from '../search/askSearch'
import type { HotsiteConfigs } from '../settings'
import type { HotsiteContext } from '../state/HotsiteContext'

/** Notes the total of an answer, and whether the listing is complete. */
export function updatePaginationEnd(context: HotsiteContext, { _result }: Pick<SearchResponse, '_result'>) {
  const { total, offset = 0 } = _result ?? {}
  if (!total || !context._isMounted) return
  const isEnd = offset >= total || context.state.offset >= total
  context.setState({ lastProductsRequestTotal: total, ...(isEnd ? { paginationEnd: true } : {}) })
}

/** Pages with more content take longer to settle. */
export const getScrollTimeout = ({ state }: HotsiteContext) =>
  2000 + 50 * state.hotsiteArray.reduce((sum, { component }) => sum + (component?.children?.length ?? 0), 0)

/** After a page of products: brings newly filtered ones into view and says that the filters changed. */
export function scrollToProductList(
  context: HotsiteContext,
  configs: HotsiteConfigs,
  reply: Pick<SearchResponse, '_result'>,
  offsetBefore: number,
  scroll: boolean,
) {
  updatePaginationEnd(context, reply)
  if (!scroll) return
  if (offsetBefore || !context.state.hotsiteArray.length)
    return showFilterMessageWithTimeout(context, configs, offsetBefore, 200)
  const delay = getScrollTimeout(context)
  whileListed(context, delay, () => {
    context.scrollToProductList?.()
    showFilterMessageWithTimeout(context, configs, offsetBefore, delay / 2)
  })
}

/** Shows the message on the applied filters, unless there are none. */
export function showFilterMessageWithTimeout(
  context: HotsiteContext,
  configs: HotsiteConfigs,
  offsetBefore: number,
  delay: number,
) {
  if (offsetBefore || !numberOfSelectedFilters(context.state.filters, getCategoryFilterIds(configs))) return
  whileListed(context, delay, () => context.showFilterMessage?.())
}

/** Runs something later, unless a new listing has begun by then. */
function whileListed({ loads }: HotsiteContext, delay: number, act: () => void) {
  const run = loads.current('listing')
  setTimeout(() => run.isCurrent() && act(), delay)
}
