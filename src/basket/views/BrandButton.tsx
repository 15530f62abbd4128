import type { StyleProp, TextProps, TextStyle, ViewStyle } from 'react-native'
import { PushButton, type TouchableProps } from '../../design_kit'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'

/** The basket's button, with the full width of its container. While it loads it shows a spinner and ignores presses. */
export function BrandButton({ label, onPress, isLoading, disabled, secondary, ...given }: BrandButtonProps) {
  const { brandColor, brandButton, button } = useBasketTheme()
  const { backgroundColor: colour, radius: borderRadius } = button
  const backgroundColor = disabled ? 'lightgrey' : secondary ? 'white' : colour
  return (
    <PushButton
      look={{
        Area,
        Text: Line,
        box: [box, { borderRadius, backgroundColor }, secondary && { borderWidth: 2, borderColor: colour }],
        text: [words, { color: secondary ? colour : 'white' }, given.labelStyle],
        spinner: secondary ? brandColor : brandButton.spinnerColor,
      }}
      label={label}
      aria-label={label}
      isBusy={isLoading}
      isDisabled={disabled || isLoading}
      onPress={onPress}
      style={given.style}
    />
  )
}
type BrandButtonProps = {
  label: string
  onPress?: () => void
  isLoading?: boolean
  disabled?: boolean
  /** White with a border. */
  secondary?: boolean
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
}

const box: ViewStyle = { height: 45, paddingHorizontal: 10, marginBottom: 16 }
const words: TextStyle = { fontSize: 20, lineHeight: 25, fontWeight: 'bold', textAlign: 'center' }

const Line = (props: TextProps) => <Text numberOfLines={1} adjustsFontSizeToFit {...props} />
/** On an iPhone it fades when pressed. While disabled it has no ripple. */
const Area = ({ 'aria-disabled': disabled, ...area }: TouchableProps) => (
  <LoadingWrapper {...area} disabled={disabled} />
)
