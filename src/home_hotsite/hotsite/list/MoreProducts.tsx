import { ListFoot } from '../../../brand_views'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePage'
import { loadMore } from '../state/loadMore'

/** The next products are on their way. The list asks for them once, so after a failure the customer does. */
export function MoreProducts() {
  const page = useHotsitePage()
  const hasFailed = useHotsiteState((state) => state.loadProductsError)
  return <ListFoot rest={hasFailed ? 'failed' : 'coming'} onRetry={() => loadMore(page)} />
}
