/*
 * Draws a coloured pill for a condition that has a label in the locale, and nothing for any other
 * condition or for a locale without such labels.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { getLocale } from '../../texts/getLocale'
import { vrunBasketTheme } from '../../theme/palettes'
import { Text } from '../../theme/Text'

/**
 * Read once from the vrun palette rather than from the current theme, so the colours don't follow
 * the brand.
 */
const colours: Partial<Record<string, string>> = vrunBasketTheme.conditionsTag

/** Whether a product is new, used or comes from abroad. */
export function ConditionTagBadge({ condition }: { condition: string }) {
  const label = getLocale().conditionsTag?.[condition]
  return label ? (
    <View style={[pill, { backgroundColor: colours[condition] }]}>
      <Text style={words}>{label}</Text>
    </View>
  ) : null
}

const pill: ViewStyle = { height: 20, justifyContent: 'center', paddingHorizontal: 10, borderRadius: 10 }
const words: TextStyle = { fontSize: 8, fontWeight: 'bold', color: 'white' }
