import { isSearchURL } from '../../../core/links'
import type { HotsiteEntry, ListingState } from '../../../listing'

export type PageView = 'loading' | 'web' | 'failed' | 'filteredOut' | 'empty' | 'unknown' | 'list'

const webTypes = ['html', 'zemba-html', 'link']

/** The web page that takes the whole screen, where the page holds that alone. */
export function wholeWebPage([entry, ...others]: HotsiteEntry[]):
  { address?: string; html?: string } | undefined {
  const { type = '', urlPage, content } = entry?.component ?? {}
  if (others.length || !webTypes.includes(type.toLowerCase())) return undefined
  const address = entry?.link || (urlPage as string | undefined)
  if (address) return { address }
  return content ? { html: String(content) } : undefined
}

/** What a hotsite screen shows at the moment. `isDrawn` tells whether anything shows of a published entry. */
export function pageView(
  state: ListingState,
  slugURL: string | undefined,
  isDrawn: (entry: HotsiteEntry) => boolean,
): PageView {
  const { hotsiteArray, productCells, subcategories, lastProductsRequestTotal, slugResult } = state
  if (state.loading) return 'loading'
  if (wholeWebPage(hotsiteArray)) return 'web'
  if (state.loadProductsError && state.offset === 0) return 'failed'
  if (productCells.length || lastProductsRequestTotal) return 'list'
  const isSearch = isSearchURL(slugResult?.url ?? slugURL)
  if (!isSearch && (subcategories.length || hotsiteArray.some(isDrawn))) return 'list'
  if (state.loadingFirstProductCells) return 'loading'
  if (isFiltered(state, isSearch)) return 'filteredOut'
  return isSearch || slugResult ? 'empty' : 'unknown'
}

/** Whether other filters may find something. A search finds nothing by its term, unless filters were applied to it. */
const isFiltered = (
  { filters, lastFilteredProductsRequestEndpoint: applied }: ListingState,
  isSearch: boolean,
) => filters.length > 0 && Boolean(applied || (!isSearch && filters.length > 1))
