/*
 * Builds the address of the services page from an offer and the details of how it was chosen.
 * `fetchServicesPage` reads the line back by these query keys, so a key renamed here must be
 * renamed there too.
 */
import { address, withQuery } from '../../platform/address'
import type { OfferRecord } from '../../offers'

type Warranty = {
  product: { readonly id: string; readonly exclusivePrime?: boolean }
  offer: Partial<OfferRecord>
  buyboxToken?: string
  buyboxField?: string
  sellerStoreId?: string
  offerType?: string
  extra?: readonly unknown[]
  /**
   * False is passed on as undefined, because `checkLine` takes any non-empty text in the query as
   * set, even "false".
   */
  sfs?: boolean
}

/** The page of warranties and services for a product that is about to be bought. */
export function getWarrantyUrl(request: Warranty) {
  const { product, offer, buyboxToken = '', buyboxField = '', sellerStoreId, offerType = '' } = request
  return withQuery(address`/garantia/${product.id}`, {
    productId: product.id,
    condition: offer.condition,
    productSku: offer._links?.sku?.id,
    sellerId: offer._embedded?.seller?.id,
    buyboxToken,
    sellerStoreId,
    buyboxField,
    pricingId: offer.pricingId,
    offerType,
    isExclusivePrime: product.exclusivePrime,
    offerId: offer.id,
    sfs: request.sfs || undefined,
    extra: request.extra?.length ? request.extra : undefined,
  })
}
