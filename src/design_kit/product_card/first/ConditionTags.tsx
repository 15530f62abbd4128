/*
 * Turns the card's condition keys into a wrapping row of coloured pills. The theme gives each key
 * its name and a background per brand, and a key without a name leaves no pill. With
 * internationalStamp set, the card's own conditions are ignored.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../primitives/Text'
import { useTheme } from '../../theme/theme'
import type { CardProps } from '../ProductCardProps'

/** The conditions in which the product is on offer; one sold from abroad shows just that. */
export function ConditionTags({ internationalStamp, conditions = [] }: CardProps) {
  const { condition, brand } = useTheme()
  const keys = internationalStamp ? (['INTERNATIONAL'] as const) : conditions
  return (
    <View style={line}>
      {keys.map((key) => {
        // The empty object keeps an unknown key from throwing here. Its name is then undefined, so
        // the && below stops before backgroundColor[brand] is read.
        const { name, backgroundColor } = condition[key] ?? {}
        return (
          name && (
            <View key={key} style={[pill, { backgroundColor: backgroundColor[brand] }]}>
              <Text style={label}>{name.toUpperCase()}</Text>
            </View>
          )
        )
      })}
    </View>
  )
}

/**
 * minHeight holds the row's 20 points even when no key yields a pill.
 */
const line: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', minHeight: 20, margin: 2, width: '100%' }
const pill: ViewStyle = {
  marginRight: 5,
  marginBottom: 1,
  borderRadius: 20,
  paddingVertical: 3,
  paddingHorizontal: 6,
  alignSelf: 'flex-start',
}
const label: TextStyle = { color: 'white', fontSize: 8, marginHorizontal: 1 }
