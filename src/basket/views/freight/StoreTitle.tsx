/*
 * Puts the pick-up icon beside a bold sentence, whose first part comes from the locale in red and
 * whose last word, "hoje!", is fixed.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Svg } from '../../../design_kit'
import { getLocale } from '../../texts/getLocale'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { Text } from '../../theme/Text'

/** Says that a nearby store has the order ready today. */
export function StoreTitle() {
  // The icon takes the colour of the brand's buttons, while the red of the title is the same for
  // all brands.
  const { button } = useBasketTheme()
  return (
    <View style={row}>
      <Svg image="icon-pickup-store" width={24} height={24} fill={button.backgroundColor} />
      <Text style={words}>
        <Text style={[words, { color: '#e60014' }]}>{getLocale().sfs.deliveryTitle}</Text> hoje!
      </Text>
    </View>
  )
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', columnGap: 5 }
const words: TextStyle = { fontSize: 14, lineHeight: 18, fontWeight: 'bold' }
