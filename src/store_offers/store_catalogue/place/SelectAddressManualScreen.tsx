/*
 * Connects the postal code search to the catalogue's store. The place chosen so far comes from the
 * state, search results go to tracking, and a pressed result is saved before the screen gives way
 * to `HomeProxyScreen`.
 */
import { useShellTitle } from '../navigation'
import { featurePath } from '../settings'
import { useCatalogue, useKelmStore } from '../state/KelmStore'
import { saveSelectedSourceLocation } from '../state/place'
import type { SourceLocation } from '../state/records'
import { TrackingService } from '../tracking'
import { CepSearchPanel } from './CepSearchPanel'

/** The postal code near which the customer looks for stores. */
export function SelectAddressManualScreen() {
  const store = useKelmStore()
  const selectedSourceLocation = useCatalogue((state) => state.selectedSourceLocation)
  useShellTitle()
  function take(location: SourceLocation) {
    // Saving is started first but not awaited, so the change of screen doesn't wait for it to
    // finish.
    void saveSelectedSourceLocation(store, location)
    store.navigation.navigate('HomeProxyScreen')
  }
  return (
    <CepSearchPanel
      featurePathOnAppConfig={featurePath}
      selectedSourceLocation={selectedSourceLocation}
      onSearchResultReceived={(result) => TrackingService.logKelmStoreAction('CepSearch', result)}
      onResultCardPress={take}
    />
  )
}
