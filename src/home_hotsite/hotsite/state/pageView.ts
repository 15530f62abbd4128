import { isSearchURL } from '../../../core/links'
import type { HotsiteEntry, HotsiteScreenState } from '../../../listing'

export type PageView = 'loading' | 'web' | 'failed' | 'empty' | 'list'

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

/** What a hotsite screen shows at the moment. */
export function pageView(state: HotsiteScreenState, slugURL?: string): PageView {
  const { hotsiteArray, productCells, subcategories, lastProductsRequestTotal, slugResult } = state
  if (state.loading) return 'loading'
  if (wholeWebPage(hotsiteArray)) return 'web'
  if (state.loadProductsError && state.offset === 0) return 'failed'
  const hasProducts = productCells.length > 0 || lastProductsRequestTotal > 0
  const hasContent = hotsiteArray.length > 0 || subcategories.length > 0
  const isSearch = isSearchURL(slugResult?.url ?? slugURL)
  return hasProducts || (hasContent && !isSearch) ? 'list' : 'empty'
}
