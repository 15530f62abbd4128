import { publishedIn, TessikService, type AskedPublications } from '../../core/api'
import { BrandManager, type BrandKey } from '../../core/brand'
import { logFailure, orElse } from '../../core/failures'
import { getImageURL } from '../../core/formats'
import { extraParams } from '../../core/links'
import { ProductCellsDataSource } from './ProductCellsDataSource'
import { campaignsOf, productIdsOf } from './publishedProducts'

/** The offer of the day, from the slots that the screen's `offers_position` names; nothing where none is published. */
export async function DailyOfferDataSource({ offers_position = '' }: { offers_position?: string }) {
  try {
    const page = await new TessikService('home').fetchPublications('offer')
    return await loaders[BrandManager.brand]?.(page, offers_position)
  } catch (failure) {
    logFailure('DailyOfferDataSource error', failure)
    throw failure
  }
}

const componentAt = (page: AskedPublications, slot = '') =>
  publishedIn(page, slot.trim().toLowerCase())?.component

/** A picture in one slot, over four products in another. */
async function loadWowOffers(page: AskedPublications, positions: string) {
  const [headerSlot, productSlot] = positions.split(',')
  const offers = componentAt(page, productSlot)
  if (!offers?.children?.length) return undefined
  const productIds = productIdsOf(offers.children).slice(0, 4)
  return orElse('TEKAWowOffers error: ', null, async () => ({
    headerImageURL: getImageURL(componentAt(page, headerSlot)?.children?.[0]) ?? undefined,
    productCells: await ProductCellsDataSource(productIds),
    params: extraParams(offers),
    productIds,
  }))
}

/** One product, and the ids of those behind it. */
async function loadSlotOffer(page: AskedPublications, position: string) {
  const children = componentAt(page, position)?.children
  if (!children?.length) return undefined
  const productIds = productIdsOf(children)
  return orElse('Offers error: ', null, async () => {
    const [product] = await ProductCellsDataSource(productIds.slice(0, 1))
    return { product, extraParams: campaignsOf(children), productIds }
  })
}

const loaders: Record<BrandKey, typeof loadWowOffers | typeof loadSlotOffer> = {
  ovra: loadSlotOffer,
  teka: loadWowOffers,
  pilo: loadSlotOffer,
  vrun: loadSlotOffer,
}
