import { findSkuByVars, getFromPrice, type OfferRecord, type SkuRecord, type Variations } from '../../offers'
import type { ProductSale } from '../store/choice/productSale'

type Sale = Omit<ProductSale, 'variations'> & { offer?: OfferRecord; pickUpStoreOffer?: OfferRecord }
/** What the price box shows: an offer's price, the lowest price, or that the combination is unavailable. */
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

/** Whether the chosen variations are complete and match a SKU. */
export const isOneSku = (skus: readonly SkuRecord[], selectedVars: Variations) =>
  skus.some(({ variations }) => {
    const types = Object.keys(variations)
    return (
      types.length === Object.keys(selectedVars).length &&
      types.every((type) => variations[type] === selectedVars[type])
    )
  })
