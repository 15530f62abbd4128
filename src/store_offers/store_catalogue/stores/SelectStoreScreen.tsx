import { type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../../core/brand'
import { SegmentedControl } from '../../../design_kit'
import { useShellTitle } from '../navigation'
import { useCatalogueSettings } from '../settings'
import { useCatalogue, useKelmStore } from '../state/KelmStore'
import { setSelectedStoreType } from '../state/place'
import { storeTypeNames, storeTypes } from '../state/storeTypes'
import { TrackingService } from '../tracking'
import { StoreList } from './StoreList'
import { useNewPlace } from './useNewPlace'

/** The stores near the customer's place. */
export function SelectStoreScreen() {
  const { storeTypeSelectionEnabled } = useCatalogueSettings()
  const tellFound = useNewPlace(TrackingService.logKelmStoreSelectStoreScreenView)
  useShellTitle()
  return (
    <StoreList
      otherPlaceText="escolher outro endereço"
      typeControl={storeTypeSelectionEnabled && <StoreTypeControl />}
      onFound={tellFound}
    />
  )
}

/** Chooses between delivery and pick-up. */
function StoreTypeControl() {
  const store = useKelmStore()
  const type = useCatalogue((state) => state.selectedStoreType)
  const { size } = BrandManager.font
  return (
    <SegmentedControl
      values={storeTypeNames}
      disable={false}
      selectedIndex={storeTypes.indexOf(type)}
      onChange={(index) => setSelectedStoreType(store, index)}
      style={control}
      selectedTextStyle={[selected, { fontSize: size.md }]}
      unSelectedTextStyle={{ fontSize: size.sm }}
    />
  )
}

const control: ViewStyle = { alignSelf: 'center', width: 300, height: 40, marginTop: 12 }
const selected: TextStyle = { fontWeight: 'bold' }
