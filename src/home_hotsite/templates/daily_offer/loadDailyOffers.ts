import { readRecords } from '../../../core/answers'
import {
  QuarnelService,
  readFields,
  readProductCell,
  texts,
  within,
  type ComponentData,
  type ComposedPage,
  type Readers,
} from '../../../core/api'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { extrasOf } from '../../../core/config'
import type { DealItem, OfferComponent } from './DealItem'
import { soldOut } from './wowOffer'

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
  if (isPageOfItsOwn[BrandManager.brand]) return ownOffers(await service.fetchOvraDailyOffers())

  const page = await service.fetchDailyOffers()
  const { components } = await service.fetchDailyOfferTimer()
  return {
    items: itemsOf(page),
    component: page.tessikData?.component ?? {},
    timer: Object.values(components ?? {}).findLast(({ type }) => type === timerType()),
  }
}

function ownOffers(page: ComposedPage): DailyOffers {
  const offer = Object.values(page.components ?? {}).find(({ type }) => type === 'zemba-hot-offer')
  const { finalDate, imageBannerMobile } = offer ?? {}
  const component = { ...offer, timeLeft: finalDate, banner: imageBannerMobile } as OfferComponent
  return { items: itemsOf(page), component }
}

/** A day without any offer to show is a failure as well: the page would be blank. */
function itemsOf({ products }: ComposedPage) {
  const items = readRecords(products, (one) => readFields(one, item) as DealItem)
  if (!items.some(isShown)) throw new Error('Ofertas do dia sem produtos')
  return items
}

const cell: Readers = {
  ...texts('listPrice'),
  discount: within(texts('rate')),
  cashback: within(texts('rate', 'rateString', 'valueString')),
}
const item: Readers = {
  ...texts('prodId', 'type', 'header'),
  cell: (value) => readRecords([value], (one) => readFields({ ...readProductCell(one) }, cell))[0],
}

const isShown = ({ cell, type }: DealItem) =>
  Boolean(cell?.price || (cell && showsSoldOut[BrandManager.brand] && type === soldOut))

const timerType = () =>
  extrasOf<{ timerComponent: string }>('dailyOffer').timerComponent ?? 'progress-bar-timer'
const showsSoldOut: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: false, vrun: false }
const isPageOfItsOwn: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: false }
