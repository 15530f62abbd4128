import { DailyOfferDataSource, HotOfferDataSource } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import type { ComponentData, Publication } from '../../../core/api'
import { setupModel } from '../../../listing'
import type { HomeConfigs } from '../homeStore'

/** The hot offers of a publication, together with the offer of the day. */
export async function offersModel({ component, position, name }: Publication, configs: HomeConfigs) {
  const [hotOffers, daily] = await Promise.all([
    HotOfferDataSource(component as ComponentData),
    dailyOfferOf(configs),
  ])
  const dailyOffer = BrandManager.isPilo
    ? hotOffers && { ...hotOffers, product: hotOffers.productCells?.[0] }
    : daily
  const offers = { dailyOffer, hotOffers, finalDate: component?.finalDate }
  return setupModel('offers', position, offers, name, component?.type)
}

/** Shows the offer of the day also where no hot offers are published. */
export const fallbackOffers = async (configs: HomeConfigs) =>
  setupModel(
    'offers',
    'contenttop1',
    { dailyOffer: await dailyOfferOf(configs), hotOffers: {} },
    'ZEMBA - OFERTA DO DIA',
    'zemba-hot-offer',
  )

/** One brand makes its offer of the day from the hot offers. */
const dailyOfferOf = async (configs: HomeConfigs) =>
  BrandManager.isPilo ? undefined : DailyOfferDataSource(configs)
