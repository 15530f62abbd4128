import { logFailure } from '../../core/failures'
import type { PageLocation } from './visit'

/** The recommendation that sells a second product together with the page's own. */
export const PLACEMENT_TYPE_VIP = 'item_page.combo_vip'

/** The recommended products that the customer has taken, by placement. */
export type SelectedRecommendations = Readonly<Partial<Record<string, readonly unknown[]>>>

export const isVipSelected = (selected: SelectedRecommendations = {}) =>
  Boolean(selected[PLACEMENT_TYPE_VIP]?.[0])

/** A bundle's further products, as the page's address names them. */
export function getExtraProducts(location?: PageLocation): readonly unknown[] {
  const { extra } = location?.query ?? {}
  try {
    const products: unknown = JSON.parse(extra || '[]')
    return Array.isArray(products) ? products : []
  } catch (failure) {
    logFailure('getExtraProducts error', failure)
    return []
  }
}

export const formatProductToBasket = ({ sellerId, skuId }: { sellerId?: string; skuId?: string }) => ({
  storeId: sellerId,
  sku: skuId,
})
