import { DailyOfferDataSource, HotOfferDataSource, textsOf, type BlockConfigs } from '../../content_engine'
import type { ComponentData } from '../../core/api'
import { BrandManager, type BrandKey } from '../../core/brand'

/** The home's offers: those that are published, if any are, and the offer of the day. */
export async function loadOffers(component: ComponentData | undefined, configs: BlockConfigs) {
  const [hotOffers, daily] = await Promise.all([
    component && HotOfferDataSource(component),
    isHotOffer[BrandManager.brand] ? undefined : DailyOfferDataSource(textsOf(configs, 'offers_position')),
  ])
  const product = hotOffers?.productCells[0]
  const dailyOffer = isHotOffer[BrandManager.brand] ? product && { ...hotOffers, product } : daily
  return { dailyOffer, hotOffers: component ? hotOffers : {}, finalDate: component?.finalDate }
}
/** Whether the offer of the day is the first of the hot offers. */
const isHotOffer: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: true, vrun: false }
