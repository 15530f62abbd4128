import { QuarnelService, type ComponentData, type ComposedPage } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { extrasOf } from '../../../core/config'
import type { DealItem, OfferComponent } from './DealItem'

export type DailyOffers = {
  items: DealItem[]
  component: OfferComponent
  /** The countdown that one brand shows over the list. */
  timer?: ComponentData
}

/** The offers of the day as the running brand publishes them. Without an answer there is no page to show. */
export async function loadDailyOffers(): Promise<DailyOffers> {
  const service = new QuarnelService('hotsite')
  if (!service.getDailyOfferSitePage()) throw new Error('Ofertas do dia sem página configurada')
  if (BrandManager.isOvra) return ovraOffers(await service.fetchOvraDailyOffers())

  const page = await service.fetchDailyOffers()
  const { components } = await service.fetchDailyOfferTimer()
  return {
    items: itemsOf(page),
    component: page.tessikData?.component ?? {},
    timer: Object.values(components ?? {}).findLast(({ type }) => type === timerType()),
  }
}

function ovraOffers(page: ComposedPage): DailyOffers {
  const offer = Object.values(page.components ?? {}).find(({ type }) => type === 'zemba-hot-offer')
  const { finalDate, imageBannerMobile } = offer ?? {}
  const component = { ...offer, timeLeft: finalDate, banner: imageBannerMobile } as OfferComponent
  return { items: itemsOf(page), component }
}

function itemsOf({ products }: ComposedPage) {
  if (!Array.isArray(products)) throw new Error('Ofertas do dia sem produtos')
  return (products as (DealItem | null)[]).flatMap((product) => product ?? [])
}

const timerType = () =>
  extrasOf<{ timerComponent: string }>('dailyOffer').timerComponent ?? 'progress-bar-timer'
