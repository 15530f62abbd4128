import { ActivityIndicator, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'

/** The basket's button, as wide as its place. A busy one shows a spinner and takes no presses. */
export function BrandButton({ label, onPress, isLoading, disabled, secondary, ...given }: BrandButtonProps) {
  const { brandColor, brandButton, button } = useBasketTheme()
  const face = secondary ? 'white' : button.backgroundColor
  const edge = secondary && { borderWidth: 2, borderColor: button.backgroundColor }
  return (
    <LoadingWrapper
      accessibilityLabel={label}
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      onPress={onPress}
      style={[
        box,
        { borderRadius: button.radius, backgroundColor: disabled ? 'lightgrey' : face },
        edge,
        given.style,
      ]}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={secondary ? brandColor : brandButton.spinnerColor} />
      ) : (
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[words, { color: secondary ? button.backgroundColor : 'white' }, given.labelStyle]}
        >
          {label}
        </Text>
      )}
    </LoadingWrapper>
  )
}
type BrandButtonProps = {
  label: string
  onPress?: () => void
  isLoading?: boolean
  disabled?: boolean
  /** White with a frame. */
  secondary?: boolean
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
}

const box: ViewStyle = {
  height: 45,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 10,
  marginBottom: 16,
}
const words: TextStyle = { fontSize: 20, lineHeight: 25, fontWeight: 'bold', textAlign: 'center' }
