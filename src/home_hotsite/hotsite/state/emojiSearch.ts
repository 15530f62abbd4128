import { SearchService } from '../../../core/api'
import { followRun, type HotsiteStore, type SearchAggregation } from '../../../listing'

const pageSize = 12
const loading = new WeakSet<HotsiteStore>()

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

export async function fetchEmojiProducts(page: HotsiteStore) {
  if (loading.has(page) || !page.state.tag) return
  loading.add(page)
  const run = followRun(page, 'listing')
  run.write({ paginationEnd: false })
  const { tag, offset } = page.state
  const { products, newOffset } = await new SearchService('hotsite')
    .fetchProductFromEmojiSearch(tag, pageSize, offset)
    .finally(() => loading.delete(page))
  run.write({
    productCells: [...page.state.productCells, ...products],
    productListExists: true,
    paginationEnd: true,
    offset: newOffset,
    loading: false,
  })
}
