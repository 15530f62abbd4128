import { SearchService, type ProductCellRecord } from '../../../core/api'
import { addCells, loaded, type HotsiteStore, type SearchAggregation } from '../../../listing'

const pageSize = 12

/** Finds the tag that gathers an emoji's products, which come page by page once the list shows. */
export async function startEmojiSearch(page: HotsiteStore, term: string) {
  const {
    tag = '',
    totalIds = 0,
    aggregations = [],
  } = await new SearchService('hotsite').getEmojiTagInfo(term)
  if (!page._isMounted) return
  page.setState({
    emojiSearch: true,
    tag,
    lastProductsRequestTotal: totalIds,
    paginationEnd: true,
    filters: aggregations as SearchAggregation[],
  })
}

/** The next products of the emoji; where none come, they are asked for again. */
export const fetchEmojiProducts = (page: HotsiteStore) =>
  page.loads.nextPage(async (run) => {
    const { tag, offset } = page.state
    if (!tag) return
    run.write({ paginationEnd: false })
    const service = new SearchService('hotsite')
    const cells = addCells(page, run)
    const join = (products: ProductCellRecord[]) => cells.complete(products)
    const { products, newOffset } = await service.fetchProductFromEmojiSearch(tag, pageSize, offset, join)
    run.write({
      ...loaded,
      productCells: cells.after(products),
      productListExists: true,
      paginationEnd: true,
      offset: products.length ? newOffset : offset,
    })
  }, 'listing')
