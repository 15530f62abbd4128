import { View, type TextStyle, type ViewStyle } from 'react-native'
import { basketStore } from '../store/basketStore'
import {
  createSelectAddressModeAction,
  createSelectZipCodeModeAction,
  FREIGHT_SELECTION_MODE,
  type FreightSelection,
} from '../store/freight'
import { getLocale } from '../texts/getLocale'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'

type Mode = FreightSelection['freightSelectionMode']
const { ADDRESS_LIST, FIND_BY_ZIPCODE } = FREIGHT_SELECTION_MODE

/** Switches between the customer's addresses and a postal code to type. */
export function FreightModeToggle({ mode }: { mode: Mode }) {
  const { brandColor, button } = useBasketTheme()
  const { yourAddresses, newAddress } = getLocale()
  return (
    <View
      accessibilityRole="tablist"
      style={[frame, { borderColor: brandColor, borderRadius: button.radius }]}
    >
      <Half label={yourAddresses} isChosen={mode === ADDRESS_LIST} choose={createSelectAddressModeAction} />
      <Half label={newAddress} isChosen={mode === FIND_BY_ZIPCODE} choose={createSelectZipCodeModeAction} />
    </View>
  )
}

function Half({ label, isChosen, choose }: HalfProps) {
  const { brandColor, button } = useBasketTheme()
  return (
    <View style={{ flex: 1 }}>
      <LoadingWrapper
        accessibilityRole="tab"
        aria-selected={isChosen}
        onPress={() => basketStore.dispatch(choose())}
        style={[half, { backgroundColor: isChosen ? button.backgroundColor : 'white' }]}
      >
        <Text style={[words, { color: isChosen ? 'white' : brandColor }]}>{label}</Text>
      </LoadingWrapper>
    </View>
  )
}
type HalfProps = { label: string; isChosen: boolean; choose: () => { type: string; payload: Mode } }

const frame: ViewStyle = {
  flexDirection: 'row',
  margin: 16,
  marginBottom: 0,
  borderWidth: 1,
  overflow: 'hidden',
}
const half: ViewStyle = { height: 38, alignItems: 'center', justifyContent: 'center' }
const words: TextStyle = { fontSize: 14 }
