/*
 * Fetches the day's offers and brings two kinds of page into one shape of items, component and
 * timer. The brand with a page of its own takes them from a single composed page through
 * ownOffers; the others make two requests, one after the other, for the offers and the timer. Both
 * ways pass through itemsOf, which throws when no item can be shown, so a caller gets either
 * something to draw or a failure.
 */
import { fieldsOf, listOf, readRecords, readText } from '../../../core/answers'
import { QuarnelService, readProductCell, type ComponentData, type ComposedPage } from '../../../core/api'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { extrasOf } from '../../../core/config'
import type { DealCell, DealItem, OfferComponent } from './DealItem'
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
  // Checked before any request is made, so a missing page fails at once.
  if (!service.getDailyOfferSitePage()) throw new Error('Ofertas do dia sem página configurada')
  if (isPageOfItsOwn[BrandManager.brand]) return ownOffers(await service.fetchOvraDailyOffers())

  const page = await service.fetchDailyOffers()
  const { components } = await service.fetchDailyOfferTimer()
  // Where several components have the timer's type, the last one counts; without components the
  // timer is undefined.
  return {
    items: itemsOf(page),
    component: page.tessikData?.component ?? {},
    timer: Object.values(components ?? {}).findLast(({ type }) => type === timerType()),
  }
}

function ownOffers(page: ComposedPage): DailyOffers {
  const offer = Object.values(page.components ?? {}).find(({ type }) => type === 'zemba-hot-offer')
  const { finalDate, imageBannerMobile } = offer ?? {}
  // The two renamed fields come after the spread, so they replace any of the same name in the
  // offer, even with undefined.
  const component = { ...offer, timeLeft: finalDate, banner: imageBannerMobile } as OfferComponent
  return { items: itemsOf(page), component }
}

/** A day without any offer to show is a failure as well: the page would be blank. */
function itemsOf({ products }: ComposedPage) {
  const items = readItems(products)
  // One item that can be shown is enough, and the list is returned whole: the cells themselves
  // skip the items that can't be drawn.
  if (!items.some(isShown)) throw new Error('Ofertas do dia sem produtos')
  return items
}

const readDeal = fieldsOf<DealCell>({
  listPrice: readText,
  discount: fieldsOf({ rate: readText }),
  cashback: fieldsOf({ rate: readText, rateString: readText, valueString: readText }),
})
const readItems = listOf<DealItem>({
  prodId: readText,
  type: readText,
  header: readText,
  // The single value is wrapped in a list for readRecords, and [0] takes it out again, or gives
  // undefined if the list comes back empty.
  cell: (value) => readRecords([value], (one) => readDeal(readProductCell(one)))[0],
})

/**
 * A price is enough for any brand. Without one, the item needs a cell, the sold-out type and a
 * brand that shows sold-out offers, which matches what WowOfferCell draws.
 */
const isShown = ({ cell, type }: DealItem) =>
  Boolean(cell?.price || (cell && showsSoldOut[BrandManager.brand] && type === soldOut))

const timerType = () =>
  extrasOf<{ timerComponent: string }>('dailyOffer').timerComponent ?? 'progress-bar-timer'
const showsSoldOut: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: false, vrun: false }
const isPageOfItsOwn: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: false }
