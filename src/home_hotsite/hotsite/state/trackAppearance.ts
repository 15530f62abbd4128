import { logPageLoad, trackGASearchImpressions } from '../../../core/tracking'
import { isSearchURL } from '../../../core/links'
import { readSlug, type HotsiteStore } from '../../../listing'
import { osName } from '../../../platform/os'

/** Tracks that the page came to the front, as the shell knows it while it loads; a search only once it has its result. */
export function trackAppearance(page: HotsiteStore) {
  const { configs, slugURL, slug } = page.props.screenProps
  const isSearch = isSearchURL(slugURL)
  if (isSearch && !page.searchFinished) return
  // An iPhone's first view is tracked once the page is known.
  if (osName === 'ios' && !page.state.slugResult) return
  const { slugResult = readSlug(slug), ...state } = page.state
  logPageLoad(isSearch ? 'search' : 'hotsite', configs.brand, { ...state, slugResult })
  if (isSearch) trackGASearchImpressions(page.state)
}
