/*
 * Centres a small spinner in the brand's colour beside the locale's message. It takes no props and
 * keeps no state, so its parent shows it by mounting it.
 */
import { View, type ViewStyle } from 'react-native'
import { Loading } from '../../design_kit'
import { getLocale } from '../texts/getLocale'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { Text } from '../theme/Text'

/** Says that the content below is being reloaded. */
export const RefetchingBar = () => (
  <View style={bar}>
    <Loading color={useBasketTheme().brandColor} />
    <Text style={{ marginLeft: 8, fontSize: 13 }}>{getLocale().basketSelection.refetchMessage}</Text>
  </View>
)

const bar: ViewStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 8 }
