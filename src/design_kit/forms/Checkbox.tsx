/*
 * Draws a tick box, its label and an optional hint inside one touchable, so a press on any of them
 * counts. It holds no state: a press only calls `onChange`, and the tick changes when the owner
 * passes a new `checked`. The variant colours the texts, and the edge too while unchecked.
 */
import type { TextStyle, ViewStyle } from 'react-native'
import { Svg } from '../icons/Svg'
import { Touchable, type TouchableProps } from '../primitives/Touchable'
import { View } from '../primitives/View'
import { useTheme } from '../theme/theme'
import { Hint } from './Hint'
import { Label } from './Label'

/** A check box with its caption. Its owner keeps the tick. */
export function Checkbox(props: CheckboxProps) {
  const { theme: given, checked = false, variant = 'default', label, hint, ...rest } = props
  // `disabled` is taken out here so that it doesn't reach the `Touchable`, which gets only
  // `aria-disabled` and goes on reporting presses.
  const { onChange, disabled, ...touchable } = rest
  const theme = useTheme(given)
  const { color, brand } = theme
  // False without an error, which lets each `||` below fall through to the usual grey.
  const error = variant === 'error' && color.error.medium[brand]
  // Being checked wins over the error, so a ticked box keeps the brand's primary colour as both
  // edge and fill.
  const edge = checked ? color.primary[brand] : error || color.grey.medium[brand]
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={checked}
      aria-disabled={disabled}
      {...touchable}
      theme={theme}
      onPress={() => onChange?.()}
    >
      <View inline style={[row, disabled && { opacity: 0.5 }]}>
        <View style={[box, { borderColor: edge, backgroundColor: checked ? edge : color.white }]}>
          <Svg theme={theme} image="icon-check" width={12} height={12} fill="white" />
        </View>
        <Label
          theme={theme}
          size="sm"
          variant={variant}
          style={[caption, { color: error || color.grey.dark[brand] }]}
        >
          {label}
        </Label>
        {hint != null && (
          <Hint theme={theme} variant={variant} style={below}>
            {hint}
          </Hint>
        )}
      </View>
    </Touchable>
  )
}
export type CheckboxProps = Omit<TouchableProps, 'children' | 'onPress' | 'href'> & {
  checked?: boolean
  variant?: 'default' | 'error'
  label?: string
  /**
   * Null or undefined draws no hint.
   */
  hint?: string | null
  onChange?: () => void
  /** Changes only the look: the owner decides what a press does. */
  disabled?: boolean
}

/**
 * The box and the hint are placed absolutely against this row; the bottom margin leaves them room
 * for the hint.
 */
const row: ViewStyle = { position: 'relative', marginBottom: 10 }
const box: ViewStyle = {
  position: 'absolute',
  top: 0,
  left: 0,
  zIndex: 1,
  width: 18,
  height: 18,
  padding: 2,
  borderWidth: 2,
  borderRadius: 3,
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'center',
}
/**
 * The box is 18 wide and takes no room in the row, so the padding of 25 keeps the label 7 clear of
 * it.
 */
const caption: TextStyle = { paddingLeft: 25, paddingRight: 5 }
/**
 * Hangs 10 below the row, into its bottom margin, with the same indent as the label.
 */
const below: TextStyle = { position: 'absolute', bottom: -10, paddingLeft: 25 }
