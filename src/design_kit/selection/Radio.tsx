import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Hint } from '../forms/Hint'
import { Touchable, type TouchableProps } from '../primitives/Touchable'
import { View } from '../primitives/View'
import { useTheme } from '../theme/theme'

/** One of several answers. Alone, its owner keeps the mark; in a `RadioGroup`, the group does. */
export function Radio(props: RadioProps) {
  const { theme: given, checked = false, variant = 'default', hint, disabled = false, ...rest } = props
  const { children, align = 'center', ...touchable } = rest
  const theme = useTheme(given)
  const { color, brand, looks } = theme
  const atTop = looks.radioAlign && align !== 'center'
  const ring = variant === 'error' ? color.error.medium : color.grey.medium
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={checked}
      aria-disabled={disabled}
      feedback={!disabled}
      {...touchable}
      theme={theme}
      style={[{ maxWidth: '100%' }, touchable.style]}
    >
      <View inline style={[row, atTop && { alignItems: 'flex-start' }, disabled && { opacity: 0.5 }]}>
        <View style={[symbol, { borderColor: ring[brand] }]}>
          <View style={[dot, { backgroundColor: checked ? color.primary[brand] : color.white }]} />
        </View>
        <View style={label}>{children}</View>
        {hint != null && (
          <View style={below}>
            <Hint theme={theme} variant={variant}>
              {hint}
            </Hint>
          </View>
        )}
      </View>
    </Touchable>
  )
}
export type RadioProps = Omit<TouchableProps, 'href' | 'feedback'> & {
  /** The label. */
  children?: ReactNode
  checked?: boolean
  variant?: 'default' | 'error'
  hint?: string | null
  /** Changes only the look, unless a group refuses the choice: a press still reaches `onPress`. */
  disabled?: boolean
  name?: string
  value?: string | number
  /** Where the mark stands beside a label of several lines; not every release heeds it. */
  align?: string
}

const row: ViewStyle = { alignItems: 'center', paddingVertical: 5 }
const symbol: ViewStyle = {
  width: 20,
  height: 20,
  borderWidth: 1,
  borderRadius: 10,
  backgroundColor: 'white',
  alignItems: 'center',
  justifyContent: 'center',
}
const dot: ViewStyle = { width: 10, height: 10, borderRadius: 5 }
const label: ViewStyle = { flexShrink: 1, marginLeft: 10, justifyContent: 'center' }
const below: ViewStyle = {
  position: 'absolute',
  left: 30,
  right: 0,
  bottom: -8,
  height: 30,
  justifyContent: 'flex-end',
}
