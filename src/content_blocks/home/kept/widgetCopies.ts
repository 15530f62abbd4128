import type { LastOrder, ProductCellRecord } from '../../../core/api'
import { cartCopy } from '../cart/cartCopy'
import { keptCopy } from './keptCopy'

export const lastOrderCopy = (customerId: string) =>
  keptCopy<LastOrder | null>('LastOrder', `CACHED_LAST_ORDER${customerId}`)

export const favouritesCopy = (customerId: string) =>
  keptCopy<ProductCellRecord[]>('TopFavorites', `CACHED_TOP_FAVORITES_${customerId}`)

/** Sponsored products, under their title. */
type Sponsored = { title?: string; productCells: ProductCellRecord[] }
export const sponsoredCopy = keptCopy<Sponsored | null>('HomeRecommendation', 'CACHED_HOME_RECOMMENDATION')

/** What the device keeps for the home's widgets, by the keys of the copies. */
export type WidgetCopies = ReadonlyMap<string, unknown>

/** Reads it ahead, so that the widgets are there as soon as the home shows what is around them. */
export async function readWidgetCopies(customerId: string): Promise<WidgetCopies> {
  const copies = [cartCopy, lastOrderCopy(customerId), favouritesCopy(customerId), sponsoredCopy]
  return new Map(await Promise.all(copies.map(async ({ key, read }) => [key, await read()] as const)))
}
