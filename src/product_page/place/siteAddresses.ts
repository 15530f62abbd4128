import { address, withQuery, type Query } from '../../platform/address'
import { type OfferRecord, removeCepMask, type Seller } from '../../offers'
import type { Cookies } from '../product/visit'
import type { ProductConfiguration } from '../config/productConfiguration'
import { CEP_COOKIE } from '../product/names'

type Offer = Partial<OfferRecord>

/** Where the address behind the customer's postal code is asked for. */
export const getCepApiUrl = (request: { configuration: ProductConfiguration; cookies?: Cookies }) =>
  request.configuration.endpoints.cep + address`${request.cookies?.[CEP_COOKIE] ?? ''}`
export const formatCep = removeCepMask

export const getSellerStoreUrl = ({ id }: Seller) => address`/lojista/${id}`

/** The page of a product's further offers, at its used ones when both flags ask for them. */
export const getMoreOffersUrl = (
  productId: string,
  offer: Offer,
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

type Warranty = {
  product: { readonly id: string; readonly exclusivePrime?: boolean }
  offer: Offer
  buyboxToken?: string
  buyboxField?: string
  sellerStoreId?: string
  offerType?: string
  extra?: readonly unknown[]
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
