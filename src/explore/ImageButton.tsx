/*
 * Draws a picture as a button, with its size and place open to the caller's style.
 */
import { Image, Pressable, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native'

export const ImageButton = ({ source, tintColor, label, style, onPress }: ImageButtonProps) => (
  <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={[square, style]}>
    <Image source={source} tintColor={tintColor} resizeMode="contain" style={{ width: 28, height: 28 }} />
  </Pressable>
)
type ImageButtonProps = {
  source: ImageSourcePropType
  tintColor?: string
  /**
   * What a screen reader says; the picture itself has no words.
   */
  label: string
  /**
   * Applied after the square, so it can override its size and alignment.
   */
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}

/**
 * Leaves 4.5 around the picture of 28 on each side.
 */
const square: ViewStyle = { width: 37, height: 37, alignItems: 'center', justifyContent: 'center' }
