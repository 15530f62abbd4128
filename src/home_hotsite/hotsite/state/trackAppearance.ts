import { logPageLoad, trackGASearchImpressions } from '../../../core/tracking'
import { isSearchURL } from '../../../core/links'
import type { HotsiteStore } from '../../../listing'

/** Tracks that the page came to the front; a search only once it has its result. */
export function trackAppearance(page: HotsiteStore) {
  const { configs, slugURL } = page.props.screenProps
  const isSearch = isSearchURL(slugURL)
  if (isSearch && !page.searchFinished) return
  logPageLoad(isSearch ? 'search' : 'hotsite', configs.brand, page.state)
  if (isSearch) trackGASearchImpressions(page.state)
}
