import {
  type OfferRecord,
  selectOffersByCondition,
  selectOffersBySkus,
  selectSkusByVars,
} from '../../../offers'
import { showsUsedOffers } from '../../config/showsUsedOffers'
import type { PageSession } from '../../product/visit'
import type { ProductConfiguration } from '../../config/productConfiguration'
import type { ProductSale } from './productSale'

type Offers = readonly OfferRecord[]

/** The offers that the page shows: only new ones, if there are any. One brand shows used ones beside them. */
export function getFilteredOffers(
  offers: Offers = [],
  { brandNick }: Pick<ProductConfiguration, 'brandNick'>,
) {
  const fresh = showsUsedOffers[brandNick] ? [] : selectOffersByCondition(offers, 'NEW')
  return fresh.length ? fresh : offers
}

type Selection = Partial<Omit<ProductSale, 'variations'>> & {
  experiments?: PageSession['experiments']
  configuration: ProductConfiguration
}
/** The offers in the buy box: the first ones for the chosen SKU. */
export function getWinningOffers({ skus, selectedVars, offers, experiments, configuration }: Selection) {
  const [skuId] = selectSkusByVars(skus, selectedVars)
  const limit = ['OLD', 'CONTROL'].includes(experiments?.CAT_009_BBOX ?? '') ? 1 : 3
  const shown = getFilteredOffers(offers, configuration)
  return selectOffersBySkus(shown, skuId ? [skuId] : []).slice(0, limit)
}
