/*
 * Loads a product by the route's id and picks what to show: a loading view, a retry placeholder, a
 * substitute for a missing product, or the product itself. Meanwhile a hook passes the shell's
 * location to the store, whatever the load's outcome.
 */
import { useEffect } from 'react'
import { Placeholder } from '../../brand_views'
import { useLoad } from '../../core/loading'
import { addNativeListener } from '../core/bridge/nativeBridge'
import { placeInstead } from '../core/links/missingProduct'
import { LoadedProduct } from '../dialogs/shared/LoadedProduct'
import { MissingProduct } from '../sections/MissingProduct'
import { ProductBody } from '../sections/ProductBody'
import { PageLoading } from '../sections/PageLoading'
import { loadProduct } from '../store/actions/loadProduct'
import { getUserCepFromLocationBar, setUserCepFromLocationBar } from '../store/actions/postalCode'
import type { RouteParams } from '../store/navigation'
import { usePageDispatch } from '../store/usePageState'

/** The page of one product. */
export function ProductScreen({ params }: { params: RouteParams }) {
  const { id = '' } = params
  const dispatch = usePageDispatch()
  // Called before the early returns, so the postal code is followed while the product loads or
  // after it failed.
  useLocationBar()
  // What placeInstead returns counts as a successful load and arrives in state.data as the place
  // to go. If it throws, the load has failed.
  const { state, reload } = useLoad(id, (signal) => dispatch(loadProduct(params, signal)).catch(placeInstead))
  if (state.status === 'loading') return <PageLoading />
  if (state.status === 'failed') return <Placeholder onRetry={reload} />
  const place = state.data
  if (place) return <MissingProduct place={place} />
  return (
    <LoadedProduct productId={id}>
      <ProductBody productId={id} />
    </LoadedProduct>
  )
}

/** Keeps the page's postal code in step with the shell's location bar. */
function useLocationBar() {
  const dispatch = usePageDispatch()
  useEffect(() => {
    // The listener is added before the current code is requested, so a change made during that
    // request is heard too.
    const following = addNativeListener('userChangeLocation', (place) =>
      dispatch(setUserCepFromLocationBar(place?.cep)),
    )
    void dispatch(getUserCepFromLocationBar())
    return () => following.remove()
  }, [dispatch])
}
