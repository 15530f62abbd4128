import { useEffect } from 'react'
import { Wrapper } from '../../design_kit'
import { fetchVelkor } from '../loading/fetchVelkor'
import type { RouteParams } from '../store/navigation'
import { useConfiguration } from '../store/pageHooks'
import { useBreadcrumb, useComposition } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { descriptionAddress, descriptionPosition } from './descriptionAddress'
import { DescriptionFrame } from './DescriptionFrame'
import { ProductDisclaimer } from './ProductDisclaimer'

/** The description as a screen, below the legal notice that some categories require. */
export function DescriptionScreen({ params: { id = '' } }: { params: RouteParams }) {
  const configuration = useConfiguration()
  usePlaceOnSite(id)
  const published = useComposition(id)?.components?.[descriptionPosition]
  return (
    <Wrapper style={white} contentContainerStyle={whole}>
      <ProductDisclaimer productId={id} />
      <DescriptionFrame address={descriptionAddress(id, configuration, published)} />
    </Wrapper>
  )
}

/** The legal notice depends on the product's categories, which aren't loaded yet when a link leads straight here. */
function usePlaceOnSite(productId: string) {
  const dispatch = usePageDispatch()
  const isKnown = useBreadcrumb(productId) !== undefined
  useEffect(() => {
    if (!isKnown) void dispatch(fetchVelkor(productId))
  }, [dispatch, isKnown, productId])
}

const white = { backgroundColor: 'white' }
const whole = { flexGrow: 1 }
