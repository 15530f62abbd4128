import { address, withQuery, type Query } from '../../platform/address'
import type { OfferRecord, Seller } from '../../offers'

export const getSellerStoreUrl = ({ id }: Seller) => address`/lojista/${id}`

/** The page of a product's further offers. It opens on the used ones when both flags are set. */
export const getMoreOffersUrl = (
  productId: string,
  offer: Partial<OfferRecord>,
  params: Query = {},
  hasUsed?: boolean,
  isUsedWanted?: boolean,
  offerId?: string,
) =>
  withQuery(address`/parceiros/${productId}`, {
    ...params,
    ...(hasUsed && isUsedWanted ? { tab: 'used' } : {}),
    offerId,
    productSku: offer._links?.sku?.id,
  })
