import type { ViewStyle } from 'react-native'
import { MenuItem } from '../../../brand_views'
import type { Subcategory } from '../../../listing'
import { pressSubcategory } from '../press/pressSubcategory'
import { useHotsitePage } from '../state/HotsitePageContext'

/** A category below this page. The rows form one card. */
export function SubcategoryRow({ entry, isFirst, isLast }: SubcategoryRowProps) {
  const page = useHotsitePage()
  const place = [card, isFirst ? top : line, isLast && bottom]
  return <MenuItem item={entry} onPress={() => pressSubcategory(page, entry)} style={place} />
}
type SubcategoryRowProps = { entry: Subcategory; isFirst: boolean; isLast: boolean }

const card: ViewStyle = { marginHorizontal: 12, overflow: 'hidden' }
const top: ViewStyle = { marginTop: 12, borderTopLeftRadius: 8, borderTopRightRadius: 8 }
const line: ViewStyle = { borderTopWidth: 1, borderTopColor: '#eee' }
const bottom: ViewStyle = { marginBottom: 15, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 }
