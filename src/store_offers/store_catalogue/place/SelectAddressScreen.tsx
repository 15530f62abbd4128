import { useEffect } from 'react'
import { useShellTitle } from '../navigation'
import { featurePath } from '../settings'
import { useCatalogue, useKelmStore } from '../state/KelmStore'
import { saveSelectedSourceLocation } from '../state/place'
import type { SourceLocation } from '../state/records'
import { TrackingService } from '../tracking'
import { LocationChoiceList } from './LocationChoiceList'

/** Near which place the customer looks for stores. */
export function SelectAddressScreen() {
  const store = useKelmStore()
  const selectedSourceLocation = useCatalogue((state) => state.selectedSourceLocation)
  useShellTitle()
  useEffect(() => TrackingService.logKelmStoreSelectAddressScreenView(), [])
  function take(location: SourceLocation) {
    void saveSelectedSourceLocation(store, location)
    // Where the catalogue began with this screen there is nothing to go back to: the list of stores replaces it.
    store.navigation.back()
  }
  return (
    <LocationChoiceList
      featurePathOnAppConfig={featurePath}
      manualAddressCardTitle="Encontre a loja mais perto de você"
      selectedSourceLocation={selectedSourceLocation}
      onManualAddressCardPress={() => store.navigation.navigate('SelectAddressManualScreen')}
      onLocationPress={take}
      trackAddAddress={(addressId) => TrackingService.logKelmStoreAction('AddAddressPress', { addressId })}
    />
  )
}
