import { findSkuByVars, getFromPrice, type OfferRecord, type SkuRecord, type Variations } from '../../offers'
import type { ProductSale } from '../store/choice/productSale'

type Sale = Omit<ProductSale, 'variations'> & { offer?: OfferRecord; pickUpStoreOffer?: OfferRecord }
/** What the price box tells: an offer's price, the lowest of all, or that there is no such combination. */
type ShownPrice = { offer: OfferRecord; isStoreOffer?: true } | { from: number } | 'unavailable' | null

export function choosePrice(sale: Sale): ShownPrice {
  const { offer, pickUpStoreOffer, offers, skus, selectedVars } = sale
  if (offer) return { offer }
  const isWhole = isOneSku(skus, selectedVars)
  if (pickUpStoreOffer && (isWhole || !offers.length)) return { offer: pickUpStoreOffer, isStoreOffer: true }
  if (isWhole) return null
  if (Object.keys(selectedVars).length && !findSkuByVars(skus, selectedVars)) return 'unavailable'
  const from = getFromPrice(offers)
  return from === null ? null : { from }
}

/** Whether the choice names one SKU with all that makes it; a choice that is still open doesn't. */
export const isOneSku = (skus: readonly SkuRecord[], selectedVars: Variations) =>
  skus.some(({ variations }) => {
    const types = Object.keys(variations)
    return (
      types.length === Object.keys(selectedVars).length &&
      types.every((type) => variations[type] === selectedVars[type])
    )
  })
