import { DailyOfferDataSource, HotOfferDataSource, textsOf, type BlockConfigs } from '../../content_engine'
import type { ComponentData } from '../../core/api'
import { BrandManager } from '../../core/brand'

/** The home's offers: those that are published, if any are, and the offer of the day. */
export async function loadOffers(component: ComponentData | undefined, configs: BlockConfigs) {
  const [hotOffers, daily] = await Promise.all([
    component && HotOfferDataSource(component),
    // One brand makes its offer of the day from the hot offers.
    BrandManager.isPilo ? undefined : DailyOfferDataSource(textsOf(configs, 'offers_position')),
  ])
  const product = hotOffers?.productCells[0]
  const dailyOffer = BrandManager.isPilo ? product && { ...hotOffers, product } : daily
  return { dailyOffer, hotOffers: component ? hotOffers : {}, finalDate: component?.finalDate }
}
