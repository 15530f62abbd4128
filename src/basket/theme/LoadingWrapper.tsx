/*
 * Builds a touchable area that takes one of two forms, chosen by `osName`: a TouchableOpacity on
 * iOS, a PressArea with a ripple elsewhere. Both get the same props, with the caller's `onPress`
 * replaced by the one from `usePress`. The loading props matter in the second form alone, where
 * the spinner takes the brand's colour unless `loadingColor` is given.
 */
import type { ReactNode } from 'react'
import { TouchableOpacity, View, type PressableProps, type ViewStyle } from 'react-native'
import type { StyleProp } from 'react-native'
import { Loading, usePress } from '../../design_kit'
import { osName } from '../../platform/os'
import { PressArea } from '../../platform/PressArea'
import { useBasketTheme } from './BasketThemeProvider'

/**
 * A pressable area. On Android a spinner replaces its content while it loads. It ignores presses while the promise of
 * an earlier one is pending.
 */
export function LoadingWrapper({ children, style, isLoading, loadingColor, ...area }: LoadingWrapperProps) {
  const { brandColor } = useBasketTheme()
  // `onPress` must follow the spread, or the caller's unwrapped handler would win and repeated
  // presses would get through.
  const press = { ...area, onPress: usePress(area.onPress) }
  if (osName === 'ios')
    return (
      <TouchableOpacity accessibilityRole="button" {...press} style={style}>
        {children}
      </TouchableOpacity>
    )
  return (
    <PressArea ripple="#0003" {...press}>
      <View style={[style, isLoading && hidden]}>{children}</View>
      {isLoading && (
        <View style={over}>
          <Loading color={loadingColor ?? brandColor} />
        </View>
      )}
    </PressArea>
  )
}
type LoadingWrapperProps = Pick<
  PressableProps,
  | 'accessibilityLabel'
  | 'accessibilityRole'
  | 'aria-busy'
  | 'aria-checked'
  | 'aria-expanded'
  | 'aria-selected'
  | 'testID'
> & {
  disabled?: boolean
  /** May return a promise. */
  onPress?: () => unknown
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /**
   * Changes just what is drawn. To block presses for as long as it is set, pass `disabled` as
   * well.
   */
  isLoading?: boolean
  loadingColor?: string
}

/**
 * The content turns transparent but stays laid out, so the area keeps its size under the spinner.
 */
const hidden: ViewStyle = { opacity: 0 }
const over: ViewStyle = { position: 'absolute', inset: 0, justifyContent: 'center' }
