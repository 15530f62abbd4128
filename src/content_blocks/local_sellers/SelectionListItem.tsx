/*
 * Draws a row with an optional picture, a title, a value and a mark at its end. The finder uses it
 * for its steps, where value shows what was chosen. Presses pass through a throttle that all rows
 * share, so two quick presses on different rows count as one.
 */
import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { gate } from '../../core/timing'
import { Touchable } from '../../design_kit'

/** One throttle for all rows: a second press within the time counts as a double tap. */
const mayPress = gate(300)

/** A row that leads on, with an arrow at its end, or one of a list to choose from, with a check mark when it is chosen. */
export function SelectionListItem(props: SelectionListItemProps) {
  const { title, value, image, disabled = false, onPress } = props
  const { height = 44, marginTop = 0, paddingHorizontal = 0 } = props
  const { colors, font } = BrandManager
  // Lines the title may take when there is no value: a height of 44 gives 2, and so does 50. With
  // a value both get one line.
  const lines = Math.floor(height / 20)
  // Colours the texts and the arrow; the check mark keeps the brand's primary colour.
  const color = disabled ? colors.lightGray : colors.darkGray
  const content = (
    <>
      {image && <Image source={{ uri: image }} resizeMode="contain" style={picture} />}
      <View style={{ flex: 1, paddingLeft: paddingHorizontal, paddingRight: 10 }}>
        {title && (
          <Text numberOfLines={value ? 1 : lines} style={{ color, fontSize: font.size.sm }}>
            {title}
          </Text>
        )}
        {value && (
          <Text numberOfLines={1} style={[valueText, { color, fontSize: font.size.md }]}>
            {value}
          </Text>
        )}
      </View>
      <View style={{ paddingRight: paddingHorizontal }}>
        <EndMark {...props} color={color} />
      </View>
    </>
  )
  const style = [row, { height, marginTop }]
  // A plain View takes no press and isn't announced as a button.
  if (disabled) return <View style={style}>{content}</View>
  // onPress is checked before the throttle, so a row without one doesn't use up the press of
  // another row.
  return (
    <Touchable accessibilityRole="button" style={style} onPress={() => onPress && mayPress() && onPress()}>
      {content}
    </Touchable>
  )
}
type SelectionListItemProps = {
  type?: 'navigation' | 'selection'
  title?: string | null
  value?: string | null
  image?: string | null
  /**
   * Only matters for the type "selection".
   */
  checked?: boolean
  disabled?: boolean
  onPress?: (() => void) | null
  /**
   * Also decides how many lines a title without a value may take.
   */
  height?: number
  marginTop?: number
  paddingHorizontal?: number
}

function EndMark({ type = 'navigation', checked, color }: SelectionListItemProps & { color: string }) {
  // Comes first, so a row that leads on shows its arrow whether checked or not.
  if (type === 'navigation') return <Image source={assets.arrow} style={[arrow, { tintColor: color }]} />
  // The padding around the mark stays, even when there is no mark.
  if (!checked) return null
  return <Image source={assets.checkmark} style={[mark, { tintColor: BrandManager.colors.primary }]} />
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  borderBottomWidth: 1,
  borderBottomColor: '#ccc',
}
const picture: ImageStyle = { width: 80, height: 80, marginLeft: 10 }
const valueText: TextStyle = { fontWeight: 'bold' }
const arrow: ImageStyle = { width: 10, height: 16 }
const mark: ImageStyle = { width: 18, height: 18 }
