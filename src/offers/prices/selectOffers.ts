import type { OfferRecord } from './offerRecord'

type Offers = readonly OfferRecord[]

export const isMainOffer = (offer: Partial<OfferRecord>, mainOfferId?: string) => offer.id === mainOfferId

export const selectOfferById = (offers: Offers = [], offerId?: string) =>
  offers.find(({ id }) => id === offerId)

const skuOf = ({ _links }: OfferRecord) => _links?.sku?.id ?? ''
const sellerOf = ({ _embedded }: OfferRecord) => _embedded?.seller?.id

export const selectOfferBySkuAndSeller = (offers: Offers = [], skuId: string, sellerId: string) =>
  offers.find((offer) => skuOf(offer) === skuId && sellerOf(offer) === sellerId)

/** The seller's offers; all of them when it has none. */
export function selectOffersBySellerId(offers: Offers = [], sellerId?: string) {
  const own = sellerId ? offers.filter((offer) => sellerOf(offer) === sellerId) : []
  return own.length ? own : offers
}

/** The offers of the SKUs; all of them without a list. */
export const selectOffersBySkus = (offers: Offers = [], skuIds?: readonly string[]) =>
  skuIds ? offers.filter((offer) => skuIds.includes(skuOf(offer))) : offers

export const selectOffersByCondition = (offers: Offers = [], wanted?: string) =>
  wanted ? offers.filter(({ condition }) => condition === wanted) : offers

export const getFromPrice = (offers?: Offers) => getMinimumPriceByType(offers, 'salesPrice')

/** The lowest of the offers' prices; null when there is none. */
export function getMinimumPriceByType(offers: Offers = [], fieldName: 'salesPrice' | 'listPrice' | 'price') {
  const prices = offers.flatMap((offer) => offer[fieldName] ?? [])
  return prices.length ? Math.min(...prices) : null
}
