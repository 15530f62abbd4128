import type { ReactNode } from 'react'
import type { AccessibilityProps, Insets, StyleProp, ViewStyle } from 'react-native'
import { useOpener } from '../../core/links'
import { PressArea } from '../../platform/PressArea'
import { useTheme, type DesignTheme } from '../theme/theme'
import { usePress } from './usePress'

/**
 * The pressable area of the whole kit: opens `href`, then calls `onPress`. While a promise returned by that is pending,
 * further presses are ignored.
 */
export function Touchable({ feedback = true, href, onPress, theme: given, ...props }: TouchableProps) {
  const { color, brand } = useTheme(given)
  const open = useOpener()
  const press = usePress(() => {
    if (href) open({ deeplink: href })
    return onPress?.()
  })
  const ripple = feedback ? color.ripple[brand] : color.white
  return <PressArea {...props} ripple={ripple} fades={feedback} onPress={press} />
}
export type TouchableProps = AccessibilityProps & {
  children?: ReactNode
  feedback?: boolean
  href?: string
  /** May return a promise. */
  onPress?: () => unknown
  /** Takes presses beside a small area too. */
  hitSlop?: Insets
  style?: StyleProp<ViewStyle>
  theme?: DesignTheme
  id?: string
  testID?: string
}
