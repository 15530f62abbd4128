import type { ReactNode } from 'react'
import { Placeholder } from '../../../brand_views'
import { useLoad } from '../../../core/loading'
import { PageLoading } from '../../sections/PageLoading'
import { fetchProductPage } from '../../store/actions/productPage'
import { usePage } from '../../store/productHooks'
import { usePageDispatch } from '../../store/usePageState'

/** What stands on a product, which is loaded where the page hasn't: a link may lead here at once. */
export function LoadedProduct({ productId, children }: LoadedProductProps) {
  const dispatch = usePageDispatch()
  const isKnown = usePage(productId) !== undefined
  const { state, reload } = useLoad(productId, () => dispatch(fetchProductPage({ id: productId })))
  if (isKnown) return children
  return state.status === 'failed' ? <Placeholder onRetry={reload} /> : <PageLoading />
}
type LoadedProductProps = { productId: string; children: ReactNode }
