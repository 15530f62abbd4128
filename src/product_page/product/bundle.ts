import { logFailure } from '../../core/failures'
import type { PageLocation } from './visit'

/** The placement of bundles, which sell a second product together with the page's own. */
export const PLACEMENT_TYPE_VIP = 'item_page.combo_vip'

/** The recommended products that the customer has selected, by placement. */
export type SelectedRecommendations = Readonly<Partial<Record<string, readonly unknown[]>>>

export const isVipSelected = (selected: SelectedRecommendations = {}) =>
  Boolean(selected[PLACEMENT_TYPE_VIP]?.[0])

/** A bundle's further products, from the page's address. */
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
