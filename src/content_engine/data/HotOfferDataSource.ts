import type { ComponentData } from '../../core/api'
import { BrandManager, type BrandKey } from '../../core/brand'
import { logFailure } from '../../core/failures'
import { getHotOfferTitle } from '../../core/formats'
import { ProductCellsDataSource } from './ProductCellsDataSource'
import { campaignsOf, productIdOf, productIdsOf } from './publishedProducts'

/** How many of the offers each brand shows. */
const shown: Record<BrandKey, number> = { ovra: 3, teka: 3, pilo: 4, vrun: 3 }

type HotOffers = ComponentData & { finalDate?: string; showcaseTitle?: string }

/** Offers that end soon, each with its end; null where none are published. */
export async function HotOfferDataSource(component: HotOffers | null | undefined) {
  const { children, finalDate, showcaseTitle } = component ?? {}
  if (!children?.length) return null
  try {
    const productIds = productIdsOf(children)
    const cells = await ProductCellsDataSource(productIds.slice(0, shown[BrandManager.brand]))
    const endOf = (prodId: string) =>
      (children.find((child) => productIdOf(child) === prodId)?.finalDate as string) || finalDate
    return {
      title: showcaseTitle || getHotOfferTitle(BrandManager.brand),
      productCells: cells.map((cell) => ({ ...cell, finalDate: endOf(cell.prodId) })),
      productIds,
      extraParams: campaignsOf(children),
    }
  } catch (failure) {
    logFailure('HotOfferDataSource error', failure)
    throw failure
  }
}
