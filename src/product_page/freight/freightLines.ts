import { type OfferRecord, ownSellerId } from '../../offers'
import { isEmpty } from '../config/records'
import { isVipSelected, type SelectedRecommendations } from '../product/bundle'

/** A product in a freight quote. */
export type FreightProductLine = {
  readonly sku?: string
  readonly sellerId?: string
  /** The chosen store of the store chain. */
  readonly sellerStoreId?: string
  readonly salesPrice?: number
  readonly condition?: string
  readonly quantity?: number
}
type Offer = Partial<OfferRecord>

export const productsFromOffer = (offer: Offer, sellerStoreId?: string): FreightProductLine[] => [
  {
    sku: offer.skuId ?? offer._links?.sku?.id,
    sellerId: offer.sellerId ?? offer._embedded?.seller?.id,
    sellerStoreId,
    salesPrice: offer.price ?? offer.salesPrice,
    condition: offer.condition,
  },
]

export const productsFromRecommendation = (product: Offer) => productsFromOffer(product)

/** The bundle's second product, once the customer has selected it. */
export const getExtraProduct = (selected?: SelectedRecommendations, bundleProduct?: Offer): Offer =>
  (isVipSelected(selected) && bundleProduct) || {}

export function getFreightProducts(offer: Offer = {}, extraProduct: Offer = {}) {
  if (isEmpty(offer)) return []
  return [offer, extraProduct].filter((one) => !isEmpty(one)).flatMap((one) => productsFromOffer(one))
}

const keyOf = (parts: (string | undefined)[][]) =>
  parts
    .map((part) => part.join('#'))
    .sort()
    .join('#')

/** The key of the quote for these lines. Their order and the chosen store don't matter. */
export const mountFreightId = (lines: readonly FreightProductLine[]) =>
  keyOf(lines.map(({ sku, sellerId, condition }) => [sku, sellerId, condition]))

/** A line of the basket. Without `storeId`, it is sold by the group itself. */
export type CartLine = {
  readonly productSku: string
  readonly storeId?: string
  readonly condition?: string
  readonly quantity?: number
  readonly unitSalesPrice?: number
}
export const mountCartFreightId = (lines: readonly CartLine[]) =>
  keyOf(lines.map(({ productSku, storeId = ownSellerId, condition }) => [productSku, storeId, condition]))

/** The key of the quote to a store's postal code. */
export const storeFreightKey = (cep: string, lines: readonly FreightProductLine[]) =>
  `${cep} ${mountFreightId(lines)}`
