import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager, type BrandKey } from '../../core/brand'
import { Touchable } from '../../design_kit'

/** The headings of the card area, on the brand's colour. */
export function FinanceTabBar({ brand, titles, active, onPress }: FinanceTabBarProps) {
  const { colors } = new BrandManager(brand)
  return (
    <View accessibilityRole="tablist" style={[bar, { backgroundColor: colors.primary }]}>
      {titles.map((title, tab) => (
        <Touchable
          key={tab}
          accessibilityRole="tab"
          aria-selected={tab === active}
          onPress={() => onPress(tab)}
          style={[heading, { borderBottomColor: tab === active ? 'white' : 'transparent' }]}
        >
          <Text numberOfLines={1} style={label}>
            {title}
          </Text>
        </Touchable>
      ))}
    </View>
  )
}
type FinanceTabBarProps = {
  brand: BrandKey
  titles: string[]
  active: number
  onPress: (tab: number) => void
}

const bar: ViewStyle = { flexDirection: 'row', height: 48 }
const heading: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 8,
  borderBottomWidth: 3,
}
const label: TextStyle = { fontSize: 14, fontWeight: 'bold', color: 'white' }
