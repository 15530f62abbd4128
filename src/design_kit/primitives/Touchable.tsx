import type { ReactNode } from 'react'
import type { AccessibilityProps, Insets, StyleProp, ViewStyle } from 'react-native'
import { useOpener } from '../../core/links'
import { PressArea } from '../../platform/PressArea'
import { useTheme, type DesignTheme } from '../theme/theme'

/** The pressable area of the whole kit: opens `href`, then calls `onPress`. */
export function Touchable({ feedback = true, href, onPress, theme: given, ...props }: TouchableProps) {
  const { color, brand } = useTheme(given)
  const open = useOpener()
  function press() {
    if (href) open({ deeplink: href })
    onPress?.()
  }
  const ripple = feedback ? color.ripple[brand] : color.white
  return <PressArea {...props} ripple={ripple} fades={feedback} onPress={press} />
}
export type TouchableProps = AccessibilityProps & {
  children?: ReactNode
  feedback?: boolean
  href?: string
  onPress?: () => void
  /** Takes presses beside a small area too. */
  hitSlop?: Insets
  style?: StyleProp<ViewStyle>
  theme?: DesignTheme
  id?: string
  testID?: string
}
