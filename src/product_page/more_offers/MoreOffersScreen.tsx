import { Wrapper } from '../../design_kit'
import type { RouteParams } from '../store/navigation'
import { useMainOffer, useOffers } from '../store/productHooks'
import { MissingOffer } from '../prices/MissingOffer'
import { LoadedProduct } from '../loading/LoadedProduct'
import { MoreOffersView } from './MoreOffersView'

/** The same as a screen; the variation that is chosen may be another product, which the page hasn't loaded. */
export const MoreOffersScreen = ({ params }: { params: RouteParams }) => (
  <LoadedProduct productId={params.id ?? ''}>
    <OffersOfSku {...params} />
  </LoadedProduct>
)

/** A link may name the SKU in its query, or leave it to what is chosen. */
function OffersOfSku({ id = '', query, ...params }: RouteParams) {
  const { sku, hasFreight, isUsed } = params as { sku?: string; hasFreight?: boolean; isUsed?: boolean }
  const { offer } = useMainOffer(id)
  const offers = useOffers(id)
  const shown = sku ?? query?.productSku ?? offer?._links?.sku?.id
  if (!shown) return <MissingOffer productId={id} offers={offers} />
  return (
    <Wrapper>
      <MoreOffersView productId={id} sku={shown} hasFreight={hasFreight} isUsed={isUsed} />
    </Wrapper>
  )
}
