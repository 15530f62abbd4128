import { EventManager } from '../../../core/shell'
import { logPageLoad, trackGASearchImpressions } from '../../../core/tracking'
import { isSearchURL } from '../../../core/links'
import type { HotsiteStore } from '../../../listing'

/** Tracks the page each time it comes to the front; a search only once it has its result. */
export function trackAppearances(page: HotsiteStore) {
  const { configs, slugURL } = page.props.screenProps
  if (!configs.screen_id) return undefined
  const isSearch = isSearchURL(slugURL)
  return EventManager.addScreenDidAppearListener(configs.screen_id, () => {
    if (isSearch && !page.searchFinished) return
    logPageLoad(isSearch ? 'search' : 'hotsite', configs.brand, page.state)
    if (isSearch) trackGASearchImpressions(page.state)
  })
}
