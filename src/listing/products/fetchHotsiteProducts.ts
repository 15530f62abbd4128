/*
 * Turns a block's settings into product cells: a search finds the ids, a second request fetches
 * their cells, and each cell gets its link. Favourites are requested alongside and joined at the
 * end by SKU. They have a fallback of their own, so a failing wishlist costs the marks and not the
 * products.
 */
import { BFFService, BrennocService, type ProductCellRecord } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { orElse } from '../../core/failures'
import { contextParameters } from '../../core/links'
import { userIsLogged } from '../../core/session'
import { AppContext, type QarvContext } from '../../core/shell'
import { askSearch } from '../search/askSearch'
import { filterParameters } from '../search/filters'
import { writeSearch } from '../search/parameters'
import type { HotsiteConfigs } from '../settings'

/** What a block's shelf gathers: a tag, a category, a store or a term. */
export type Shelf = {
  /**
   * One of this, `tag`, `content` and `storeId` must be non-empty; those given go out in the same
   * search.
   */
  categoryId?: string
  tag?: string
  content?: string
  storeId?: string
  offset?: number
  sortBy?: string
  source?: string
  limit?: number | string
  /**
   * False leaves `isFavorited` off the cells; leaving it out counts as true.
   */
  fetchFavorites?: boolean
}

/** The products of a block's shelf; none when they can't be had. It rejects a shelf that gathers nothing. */
export async function fetchHotsiteProducts(configs: Partial<HotsiteConfigs>, shelf: Shelf) {
  const { categoryId, tag, storeId, content, fetchFavorites = true } = shelf
  // Thrown before `orElse` starts, which would otherwise turn it into an empty shelf.
  if (!categoryId && !tag && !storeId && !content) throw new Error('Vitrine sem critério')
  return orElse<ProductCellRecord[], never[]>('fetchHotsiteProducts error - ', [], async () => {
    // Not awaited here, so that the wishlist loads while the search runs.
    const favorites = fetchFavorites ? favoriteSkus() : Promise.resolve<string[]>([])
    const context = await AppContext.getQarvContext()
    const found = await askSearch(shelfRequest(configs, shelf, context))
    const cells = await new BFFService('hotsite').fetchProductCells(found?.products.map(({ id }) => id))
    const skus: string[] = await favorites
    // A wishlist SKU may equal either the cell's product id or its SKU.
    const isFavorite = ({ prodId, productSku = '' }: ProductCellRecord) =>
      skus.includes(prodId) || skus.includes(productSku)
    return cells.map((cell) => ({
      ...cell,
      linkUrl: `${configs.brand || BrandManager.brand}://product/${cell.prodId}`,
      ...(fetchFavorites ? { isFavorited: isFavorite(cell) } : {}),
    }))
  })
}

/** A visitor has no favourites, and the wishlist would refuse to tell them. */
const favoriteSkus = () =>
  orElse<string[], never[]>('fetchHotsiteProducts favorites error - ', [], async () =>
    (await userIsLogged()) ? new BrennocService('hotsite').getDefaultWishlistProductSkus() : [],
  )

function shelfRequest(
  { quessal_endpoint = '/search' }: Partial<HotsiteConfigs>,
  shelf: Shelf,
  context: QarvContext | undefined,
) {
  const { categoryId, tag, storeId, content, offset = 0, sortBy } = shelf
  const { source = 'vesmerhotsite', limit = '20' } = shelf
  const filters = { tag, 'category.id': categoryId, seller: storeId }
  return writeSearch(quessal_endpoint, [
    ...filterParameters(
      Object.entries(filters).flatMap(([id, value]) => (value ? [{ id, value, fixed: true }] : [])),
    ),
    ['content', content || undefined],
    ['offset', offset],
    ['sortBy', sortBy || undefined],
    ['source', source],
    ['limit', limit],
    ['aggregation', { disable: true }],
    ...contextParameters(context),
  ])
}
