import type { ReactNode } from 'react'
import { Placeholder } from '../../brand_views'
import { useLoad } from '../../core/loading'
import { useIsUncovered } from '../../core/shell'
import { useCookie, useIsPrime } from '../store/pageHooks'
import { usePage } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { placeInstead } from './missingProduct'
import { MissingProduct } from './MissingProduct'
import { PageLoading } from './PageLoading'
import { fetchProductPage } from './fetchProductPage'

/**
 * Loads the product before it renders its children, as a link may open a screen without the product's page. The offers
 * follow the customer's region and subscription; a screen in the background reloads them once it is visible again.
 */
export function LoadedProduct({ productId, children }: LoadedProductProps) {
  const dispatch = usePageDispatch()
  const isInFront = useIsUncovered()
  const terms = `${useCookie('qarvRegion')} ${useIsPrime()}`
  const isKnown = usePage(productId) !== undefined
  const { state, reload } = useLoad(`${productId} ${terms} ${isInFront}`, async () =>
    isInFront ? dispatch(fetchProductPage({ id: productId })).catch(placeInstead) : undefined,
  )
  if (isKnown) return children
  if (state.status === 'failed') return <Placeholder onRetry={reload} />
  const place = state.status === 'ready' && state.data
  return place ? <MissingProduct place={place} /> : <PageLoading />
}
type LoadedProductProps = { productId: string; children: ReactNode }
