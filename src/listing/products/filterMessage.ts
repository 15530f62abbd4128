import { numberOfSelectedFilters } from '../../core/listing_rules'
import { getCategoryFilterIds } from '../search/aggregations'
import type { SearchResponse } from '../search/askSearch'
import type { HotsiteConfigs } from '../settings'
import type { HotsitePage } from '../state/HotsitePage'

/** Notes the total of an answer, and whether the listing is complete. */
export function updatePaginationEnd(hotsite: HotsitePage, { _result }: Pick<SearchResponse, '_result'>) {
  const { total, offset = 0 } = _result ?? {}
  if (!total || !hotsite._isMounted) return
  const isEnd = offset >= total || hotsite.state.offset >= total
  hotsite.setState({ lastProductsRequestTotal: total, ...(isEnd ? { paginationEnd: true } : {}) })
}

/** Pages with more content take longer to settle. */
export const getScrollTimeout = ({ state }: HotsitePage) =>
  2000 + 50 * state.hotsiteArray.reduce((sum, { component }) => sum + (component?.children?.length ?? 0), 0)

/** After a page of products: brings newly filtered ones into view and says that the filters changed. */
export function scrollToProductList(
  hotsite: HotsitePage,
  configs: HotsiteConfigs,
  reply: Pick<SearchResponse, '_result'>,
  offsetBefore: number,
  scroll: boolean,
) {
  updatePaginationEnd(hotsite, reply)
  if (!scroll) return
  if (offsetBefore || !hotsite.state.hotsiteArray.length)
    return showFilterMessageWithTimeout(hotsite, configs, offsetBefore, 200)
  const delay = getScrollTimeout(hotsite)
  whileListed(hotsite, delay, () => {
    hotsite.scrollToProductList?.()
    showFilterMessageWithTimeout(hotsite, configs, offsetBefore, delay / 2)
  })
}

/** Shows the message on the applied filters, unless there are none. */
export function showFilterMessageWithTimeout(
  hotsite: HotsitePage,
  configs: HotsiteConfigs,
  offsetBefore: number,
  delay: number,
) {
  if (offsetBefore || !numberOfSelectedFilters(hotsite.state.filters, getCategoryFilterIds(configs))) return
  whileListed(hotsite, delay, () => hotsite.showFilterMessage?.())
}

/** Runs something later, unless a new listing has begun by then. */
function whileListed({ loads }: HotsitePage, delay: number, act: () => void) {
  const run = loads.current('listing')
  setTimeout(() => run.isCurrent() && act(), delay)
}
