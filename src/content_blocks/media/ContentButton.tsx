import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { Touchable } from '../../design_kit'
import { raised } from '../../platform/raised'

/** The button of published panels, in their own colours. */
export function ContentButton({
  title,
  onPress,
  backgroundColor,
  titleStyle,
  shadow,
  style,
}: ContentButtonProps) {
  const { colors, font } = BrandManager
  return (
    <Touchable
      onPress={onPress}
      style={[box, { backgroundColor: backgroundColor ?? colors.lightGray }, shadow && raised(2), style]}
    >
      <Text style={[label, { fontSize: font.size.md }, titleStyle]}>{title}</Text>
    </Touchable>
  )
}
type ContentButtonProps = {
  title: string
  onPress: () => void
  backgroundColor?: string
  titleStyle?: StyleProp<TextStyle>
  shadow?: boolean
  style?: StyleProp<ViewStyle>
}

const box: ViewStyle = { height: 44, borderRadius: 3, alignItems: 'center', justifyContent: 'center' }
const label: TextStyle = { color: 'white', textAlign: 'center' }
