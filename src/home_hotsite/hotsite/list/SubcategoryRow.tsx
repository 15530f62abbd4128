import type { ViewStyle } from 'react-native'
import { Svg, Text, Touchable, View } from '../../../design_kit'
import type { Subcategory } from '../../../listing'
import { pressSubcategory } from '../press/pressSubcategory'
import { useHotsitePage } from '../state/HotsitePage'

/** A category below this page. The rows form one card. */
export function SubcategoryRow({ entry, isFirst, isLast }: SubcategoryRowProps) {
  const page = useHotsitePage()
  const place = [card, isFirst ? top : line, isLast && bottom]
  return (
    <Touchable onPress={() => pressSubcategory(page, entry)} style={place}>
      <View inline style={row}>
        <Text size="md" color="dark" numberOfLines={1} style={{ flex: 1 }}>
          {entry.title}
        </Text>
        <Svg image="icon-right-arrow" width={12} height={26} fill="#ccc" />
      </View>
    </Touchable>
  )
}
type SubcategoryRowProps = { entry: Subcategory; isFirst: boolean; isLast: boolean }

const card: ViewStyle = { marginHorizontal: 12, backgroundColor: 'white', overflow: 'hidden' }
const top: ViewStyle = { marginTop: 12, borderTopLeftRadius: 8, borderTopRightRadius: 8 }
const line: ViewStyle = { borderTopWidth: 1, borderTopColor: '#eee' }
const bottom: ViewStyle = { marginBottom: 15, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 }
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', height: 60, paddingHorizontal: 16 }
