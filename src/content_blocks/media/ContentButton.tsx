/*
 * Gives PushButton the look of a button 44 high, with white centred text on a light grey box
 * unless another background is passed. titleStyle comes after the default text style and style
 * after the shadow, so the caller's values win where they overlap.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { PushButton } from '../../design_kit'
import { raised } from '../../platform/raised'

/** The button of published panels, in their own colours. */
export function ContentButton({
  title,
  onPress,
  backgroundColor = BrandManager.colors.lightGray,
  titleStyle,
  shadow,
  style,
}: ContentButtonProps) {
  const { font } = BrandManager
  return (
    <PushButton
      look={{
        Text,
        text: [{ color: 'white', textAlign: 'center', fontSize: font.size.md }, titleStyle],
        box: { height: 44, borderRadius: 3, backgroundColor },
      }}
      label={title}
      onPress={onPress}
      style={[shadow && raised(2), style]}
    />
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
