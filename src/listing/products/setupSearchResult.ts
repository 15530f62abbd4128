/*
 * Stores a search term in the customer's history, logs the page load and reports the search as a
 * success. An error on the way is logged, and the search is reported as failed instead.
 */
import { logFailure } from '../../core/failures'
import { AppContext } from '../../core/shell'
import { logPageLoad, trackAppsFlyerEventOnSearch } from '../../core/tracking'
import { decodeText } from '../../platform/address'
import { updateSearchTermsHistory } from '../search/termHistory'
import type { HotsitePage } from '../state/HotsitePage'

/** Remembers a search and tracks it. */
export async function setupSearchResult(hotsite: HotsitePage) {
  const { searchTerm = '' } = hotsite.state
  try {
    const credentials = await AppContext.getCredentials()
    await updateSearchTermsHistory(decodeText(searchTerm), credentials?.customerId)
    logPageLoad(hotsite.state.type, hotsite.props.screenProps.configs.brand, hotsite.state)
    // Reached only once the history is stored and the page load is logged; an earlier failure
    // leaves the flag as it was.
    hotsite.searchFinished = true
    trackAppsFlyerEventOnSearch(searchTerm, true)
  } catch (failure) {
    logFailure('setupSearchResult error - ', failure)
    trackAppsFlyerEventOnSearch(searchTerm, false)
  }
}
