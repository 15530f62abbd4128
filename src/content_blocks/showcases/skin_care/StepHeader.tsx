import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'

/** The room of each step in the row of headers. */
export const headerWidth = 110

/** A step's number under its name, joined to the next one by a line. */
export function StepHeader({ title, index, isLast }: StepHeaderProps) {
  const { colors, font } = BrandManager
  return (
    <View style={column}>
      <Text numberOfLines={1} style={{ fontSize: font.size.sm, color: colors.primary }}>
        {title}
      </Text>
      {!isLast && <View style={[line, { backgroundColor: colors.primary }]} />}
      <View style={[circle, { backgroundColor: colors.primary }]}>
        <Text style={[number, { fontSize: font.size.lg }]}>{index + 1}</Text>
      </View>
    </View>
  )
}
type StepHeaderProps = { title?: string; index: number; isLast: boolean }

const column: ViewStyle = { width: headerWidth, alignItems: 'center', gap: 6, paddingVertical: 8 }
const circle: ViewStyle = {
  width: 40,
  height: 40,
  borderRadius: 20,
  alignItems: 'center',
  justifyContent: 'center',
}
const number: TextStyle = { color: 'white', fontWeight: 'bold' }
/** From this circle's middle to that of the next. */
const line: ViewStyle = {
  position: 'absolute',
  bottom: 27,
  left: headerWidth / 2,
  width: headerWidth,
  height: 2,
}
