import { useEffect } from 'react'
import { Placeholder } from '../../brand_views'
import { useLoad } from '../../core/loading'
import { addNativeListener } from '../core/bridge/nativeBridge'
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
  useLocationBar()
  const { state, reload } = useLoad(id, () => dispatch(loadProduct(params)))
  if (state.status === 'loading') return <PageLoading />
  return state.status === 'failed' ? <Placeholder onRetry={reload} /> : <ProductBody productId={id} />
}

/** Keeps the page's postal code in step with the shell's location bar. */
function useLocationBar() {
  const dispatch = usePageDispatch()
  useEffect(() => {
    const following = addNativeListener('userChangeLocation', (place) =>
      dispatch(setUserCepFromLocationBar(place?.cep)),
    )
    void dispatch(getUserCepFromLocationBar())
    return () => following.remove()
  }, [dispatch])
}
