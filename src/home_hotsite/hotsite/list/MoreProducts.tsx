import { ListFoot } from '../../../brand_views'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePageContext'
import { loadMore } from '../state/loadMore'

/**
 * Shows that the next products are loading. The list asks for them only once, so after a failure the customer has to
 * retry.
 */
export function MoreProducts() {
  const page = useHotsitePage()
  const hasFailed = useHotsiteState((state) => state.loadProductsError)
  return <ListFoot rest={hasFailed ? 'failed' : 'coming'} onRetry={() => loadMore(page)} />
}
