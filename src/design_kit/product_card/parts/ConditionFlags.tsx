/*
 * Stacks small flags down the left edge of the picture, one for each condition the theme can name.
 * Each flag is a coloured label with a pointed tip in the same brand colour.
 */
import { View, type ViewStyle } from 'react-native'
import { Text } from '../../primitives/Text'
import { useTheme } from '../../theme/theme'
import type { CardProps } from '../ProductCardProps'

/** One-letter flags over the lower half of the picture. */
export function ConditionFlags({ conditions }: Required<Pick<CardProps, 'conditions'>>) {
  const { condition, brand } = useTheme()
  return (
    <View style={column}>
      {conditions.map((key) => {
        // An unknown key becomes an empty object and is dropped by the name test, before
        // backgroundColor is indexed by brand.
        const { name, backgroundColor } = condition[key] ?? {}
        if (!name) return null
        const fill = backgroundColor[brand]
        return (
          <View key={key} style={{ flexDirection: 'row', marginTop: 5 }}>
            <View style={[label, { backgroundColor: fill }]}>
              <Text strong color="white" size="xxs">
                {name.charAt(0).toUpperCase()}
              </Text>
            </View>
            <View style={[tip, { borderLeftColor: fill }]} />
          </View>
        )
      })}
    </View>
  )
}

/**
 * Absolute, so it needs the positioned PictureBox around it and takes no room from the picture.
 */
const column: ViewStyle = { position: 'absolute', left: 0, top: '50%' }
const label: ViewStyle = { paddingVertical: 2, paddingHorizontal: 5 }
/**
 * A View without content whose borders form a triangle: the transparent top and bottom, 11 and 10
 * high, cut the 5-wide left border to a point. The fill is set where the flag is drawn.
 */
const tip: ViewStyle = {
  borderLeftWidth: 5,
  borderTopWidth: 11,
  borderBottomWidth: 10,
  borderTopColor: 'transparent',
  borderBottomColor: 'transparent',
}
