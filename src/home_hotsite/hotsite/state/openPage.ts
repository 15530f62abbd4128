import { SearchService } from '../../../core/api'
import { leaveBreadcrumb } from '../../../core/links'
import { emptyListing, HotsiteService, searchPage, type HotsiteStore } from '../../../listing'
import { startEmojiSearch } from './emojiSearch'

/** Loads what the screen was opened for: a search of the customer's, or a page of the site. */
export async function openPage(page: HotsiteStore) {
  const { screenProps } = page.props
  const { deepLink, slugURL } = screenProps
  const { url = '', queryParams } = deepLink ?? {}
  const search = searchPage(screenProps)
  const linkContext = url.includes('/busca/') ? queryParams?.context : undefined
  page.setState({
    type: search ? 'search' : 'hotsite',
    searchTerm: search?.term,
    searchContext: linkContext || screenProps.searchContext,
    sellerId: queryParams?.sellerId,
    deepLink,
  })
  if (search) {
    leaveBreadcrumb('Hotsite didMount - Search', { type: 'log', slugURL })
    if (isEmojiSearch(search.term)) await startEmojiSearch(page, search.term)
    else page.setState({ slugResult: search.slugResult, requestParams: search.slugResult })
  }
  if (page._isMounted) await HotsiteService.fetchHotsitePage(page)
}

const isEmojiSearch = (term: string) =>
  globalThis.configManager.getProp('emojiSearch', 'enabled', false) &&
  new SearchService('hotsite').searchContainOnlyEmoji(term)

/** Loads the page again; what was published stays in place until the new answer. */
export function reloadPage(page: HotsiteStore) {
  page.setState({ ...emptyListing, isAsTyped: false })
  void HotsiteService.fetchHotsitePage(page)
}

/** Asks again for what failed: the listing as the customer has filtered it, else the page. */
export function retryPage(page: HotsiteStore) {
  if (!page.state.lastFilteredProductsRequestEndpoint) return reloadPage(page)
  page.setState(emptyListing)
  void HotsiteService.fetchFilteredProducts(page)
}
