import type { OfferRecord } from '../../offers'
import { usePricedOffer } from '../prices/usePricedOffer'
import type { RouteParams } from '../store/navigation'
import { useOffers, usePickUpStoreOffers } from '../store/productHooks'
import { productOf } from '../store/choice/productChoice'
import { MissingOffer } from '../prices/MissingOffer'
import { LoadedProduct } from '../loading/LoadedProduct'
import { InstallmentsContent } from './InstallmentsContent'

/** The payment plans of the offer in `params`. Links name only the product, which is loaded then. */
export function InstallmentsScreen({ params }: { params: RouteParams }) {
  const offer = params.offer as OfferRecord | undefined
  const productId = productOf(params) ?? ''
  if (offer) return <InstallmentsContent offer={offer} />
  return (
    <LoadedProduct productId={productId}>
      <PlansOfProduct productId={productId} />
    </LoadedProduct>
  )
}

/** The payment plans of the offer whose price the product's page shows. */
export function PlansOfProduct({ productId }: { productId: string }) {
  const offer = usePricedOffer(productId)
  const offers = [...useOffers(productId), ...usePickUpStoreOffers(productId)]
  return offer ? (
    <InstallmentsContent offer={offer} />
  ) : (
    <MissingOffer productId={productId} offers={offers} />
  )
}
