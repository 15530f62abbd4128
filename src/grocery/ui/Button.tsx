import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { gate } from '../../core/timing'
import { PushButton } from '../../design_kit'
import { groceryTheme, type GrocerySpace } from './groceryTheme'
import type { GroceryIconName } from './icons'
import { SvgIcon } from './SvgIcon'
import { tracked, type TrackedTouchableProps } from './TrackedTouchable'
import { Typography, type TypographyProps } from './Typography'

/** The grocery's button. Of several quick presses only the first one counts. */
export function Button({ text, onPress, disabled = false, icon, flex, size = 'sm', ...props }: ButtonProps) {
  const { outline = false, noBorder, secondary, color, textColor, flat, style, trackData, ...press } = props
  const [mayPress] = useState(() => gate(300, { waitsForQuiet: true }))
  const own = color ?? colors[secondary ? 'secondary' : 'primary']
  const ink = disabled ? colors.darkGrey : outline ? own : (textColor ?? colors.white)
  const look: ViewStyle = {
    padding: spacing[size],
    borderWidth: outline && !noBorder ? 2 : 0,
    borderColor: disabled ? colors.lightGrey : own,
    backgroundColor: outline ? colors.white : disabled ? colors.grey : own,
  }
  return (
    <View style={[frame, !flat && !noBorder && shadow, { flex }, style]}>
      <PushButton
        aria-label={text}
        {...press}
        look={{ Text: Label, text: { color: ink }, box: [row, look], spinner: ink }}
        label={text}
        before={icon && <SvgIcon icon={icon} size={15} />}
        // Not `isDisabled`: analytics hear of presses on a disabled button, too.
        aria-disabled={disabled}
        onPress={tracked(trackData, () => (mayPress() && !disabled ? onPress?.() : undefined))}
      />
    </View>
  )
}
type ButtonProps = Omit<TrackedTouchableProps, 'children' | 'style'> & {
  text: string
  disabled?: boolean
  /** Shows a spinner in place of the text, and takes no presses. */
  isBusy?: boolean
  icon?: GroceryIconName
  /** Written in its colour on white. */
  outline?: boolean
  noBorder?: boolean
  secondary?: boolean
  /** Colour values, in place of the theme's. */
  color?: string
  textColor?: string
  /** Without a shadow. */
  flat?: boolean
  flex?: number
  /** The space around the text. */
  size?: GrocerySpace
  style?: ViewStyle
}

const Label = (props: TypographyProps) => (
  <Typography fontWeight="bold" textAlign="center" maxFontSizeMultiplier={1.3} {...props} />
)
const { colors, shadow, spacing, borderRadius } = groceryTheme
const frame: ViewStyle = { borderRadius: borderRadius.button, zIndex: 2 }
const row: ViewStyle = {
  flexDirection: 'row',
  gap: 5,
  minHeight: 44,
  borderStyle: 'solid',
  borderRadius: borderRadius.button,
}
