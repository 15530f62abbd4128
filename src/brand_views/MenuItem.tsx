/*
 * Draws one menu row: an optional colour bar at the left, the title, and at the right end a flag
 * and an arrow. The same content goes into a touchable or a plain view, depending on `onPress`,
 * which also decides whether the arrow appears.
 */
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager, type BrandKey } from '../core/brand'
import { Svg, Touchable } from '../design_kit'
import { FlagLabel } from './FlagLabel'
import { Text } from './Text'

/** A row that leads to a department or category. It opens something where it has `onPress`. */
export function MenuItem(props: MenuItemProps) {
  const { item, onPress, style, highlightColor, textColor, showSectionHeader } = props
  const { title, type, flag, children } = item
  // The flag is text, so the word 'false' has to be ruled out by hand; it would otherwise count as
  // set and be shown.
  const hasFlag = Boolean(flag) && flag !== 'false'
  // Under a section header an entry without children is indented, 48 instead of 24. A missing list
  // counts as empty.
  const stepsIn = showSectionHeader && !children?.length
  // `textColor` reaches only entries of type 'Bottom'; the others stay black.
  const color = type === 'Bottom' && textColor ? textColor : 'black'
  const content = (
    <>
      {highlightColor && <View style={[bar, { backgroundColor: highlightColor }]} />}
      <Text
        numberOfLines={2}
        style={[text, { color, marginLeft: stepsIn ? 48 : 24, marginRight: hasFlag ? 95 : 40 }]}
      >
        {title}
      </Text>
      <View style={end}>
        {hasFlag && <FlagLabel title={String(flag)} />}
        {onPress && <Arrow />}
      </View>
    </>
  )
  if (!onPress) return <View style={[row, style]}>{content}</View>
  return (
    <Touchable accessibilityRole="button" onPress={onPress} style={[row, style]}>
      {content}
    </Touchable>
  )
}
type MenuItemProps = {
  item: { title?: string; type?: string; flag?: string; children?: readonly unknown[] }
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  highlightColor?: string
  textColor?: string
  showSectionHeader?: boolean
}

const Arrow = () => <Svg image="icon-right-arrow" {...arrows[BrandManager.brand]} />

const row: ViewStyle = { height: 60, justifyContent: 'center', backgroundColor: 'white' }
const bar: ViewStyle = {
  position: 'absolute',
  left: 0,
  top: '10%',
  width: 5,
  height: '80%',
  borderTopRightRadius: 4,
  borderBottomRightRadius: 4,
}
const text: TextStyle = { fontSize: 16, textAlign: 'left' }
/**
 * Being absolute, this box takes no room in the row. The title's right margin, 95 with a flag and
 * 40 without, keeps the text from running under it.
 */
const end: ViewStyle = {
  position: 'absolute',
  right: 12,
  top: 0,
  bottom: 0,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
}
const grey = { width: 12, height: 26, fill: '#ccc' }
const arrows: Record<BrandKey, { width: number; height: number; fill: string }> = {
  ovra: grey,
  teka: { width: 10, height: 22, fill: 'black' },
  pilo: grey,
  vrun: grey,
}
