import { Wrapper } from '../../design_kit'
import type { RouteParams } from '../store/navigation'
import { useMainOffer, useOffers } from '../store/productHooks'
import { MissingOffer } from '../prices/MissingOffer'
import { LoadedProduct } from '../loading/LoadedProduct'
import { MoreOffersView } from './MoreOffersView'

/** All sellers' offers of a SKU, as a screen. The chosen variation may be another product, which is loaded first. */
export const MoreOffersScreen = ({ params }: { params: RouteParams }) => (
  <LoadedProduct productId={params.id ?? ''}>
    <OffersOfSku {...params} />
  </LoadedProduct>
)

/** The SKU comes from the screen's parameters or the link's query, or else from the main offer. */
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
