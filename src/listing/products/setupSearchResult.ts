import { logFailure } from '../../core/failures'
import { AppContext } from '../../core/shell'
import { logPageLoad, trackAppsFlyerEventOnSearch } from '../../core/tracking'
import { decodeText } from '../../platform/address'
import { updateSearchTermsHistory } from '../search/termHistory'
import type { HotsiteContext } from '../state/HotsiteContext'

/** Remembers a search and tracks it. */
export async function setupSearchResult(context: HotsiteContext) {
  const { searchTerm = '' } = context.state
  try {
    const credentials = await AppContext.getCredentials()
    await updateSearchTermsHistory(decodeText(searchTerm), credentials?.customerId)
    logPageLoad(context.state.type, context.props.screenProps.configs.brand, context.state)
    context.searchFinished = true
    trackAppsFlyerEventOnSearch(searchTerm, true)
  } catch (failure) {
    logFailure('setupSearchResult error - ', failure)
    trackAppsFlyerEventOnSearch(searchTerm, false)
  }
}
