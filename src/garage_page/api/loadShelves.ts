import { readRecord, readRecords, readText } from '../../core/answers'
import { backEnd } from '../../core/api'
import { orElse } from '../../core/failures'
import { AppContext } from '../../core/shell'
import { loadProductCard, type ShelfProduct } from './productCard'

const placements = ['category_page.rr1', 'category_page.rr2', 'category_page.rr3']
/** The number under which the vendor knows the department of vehicles. */
const vehicles = '226855'

export type Shelf = { placement: string; title?: string; products: ShelfProduct[] }

/** What the vendor recommends to the customer, a shelf for each placement that has products. */
export const loadShelves = () =>
  orElse('garage recommendations error', [], async () => {
    const answer = await askVendor()
    const recommended = placements.flatMap(
      (name) => answer.findLast(({ placement }) => placement === name) ?? [],
    )
    const shelves = await Promise.all(recommended.map(fillShelf))
    return shelves.filter(({ products }) => products.length > 0)
  })

/** The vendor's shelves, each with the ids of its products. */
async function askVendor() {
  const { apiKey } = globalThis.configManager.getConfigByPath('garage/richRelevanceService')
  const vendor = backEnd('garage/richRelevanceApiClient')
  const [segments, context] = await Promise.all([AppContext.getAdobeSegments(), AppContext.getQarvContext()])
  const { data } = await vendor.bare().get('/rrserver/api/rrPlatform/recsForPlacements', {
    apiClientKey: vendor.config.apiKey,
    apiKey,
    categoryId: vehicles,
    count: 12,
    sgs: segments || undefined,
    sessionId: context?.c_qarvSid,
    userId: context?.c_qarvUid,
    userAttribute: 'device:desktop',
    placements: placements.join('|'),
    returnMinimalRecItemData: true,
  })
  return readRecords(readRecord(data).placements, ({ placement, strategyMessage, recommendedProducts }) => ({
    placement: readText(placement) ?? '',
    title: readText(strategyMessage),
    ids: readRecords(recommendedProducts, ({ id }) => readText(id)),
  }))
}

/** A product whose card can't be loaded would be an empty box, and is left out. */
async function fillShelf({ placement, title, ids }: Awaited<ReturnType<typeof askVendor>>[number]) {
  const cards = ids.map((id) => orElse('garage product card error', undefined, () => loadProductCard(id)))
  const products = (await Promise.all(cards)).filter((product) => product?.name !== undefined)
  return { placement, title, products: products as ShelfProduct[] }
}
