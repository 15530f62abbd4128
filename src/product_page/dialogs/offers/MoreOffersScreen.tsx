import { Wrapper } from '../../../design_kit'
import type { RouteParams } from '../../store/navigation'
import { LoadedProduct } from '../shared/LoadedProduct'
import { MoreOffersView } from './MoreOffersView'

/** The same as a screen; the variation that is chosen may be another product, which the page hasn't loaded. */
export function MoreOffersScreen({ params }: { params: RouteParams }) {
  const { id = '', sku = '', hasFreight } = params as { id?: string; sku?: string; hasFreight?: boolean }
  return (
    <LoadedProduct productId={id}>
      <Wrapper>
        <MoreOffersView productId={id} sku={sku} hasFreight={hasFreight} />
      </Wrapper>
    </LoadedProduct>
  )
}
