/*
 * Draws light content over the given colour, or over the theme's own status bar colour if none is
 * given.
 */
import { StatusBar } from '../../platform/StatusBar'
import { useBasketTheme } from './BasketThemeProvider'

/** Colours the phone's status bar. */
export function BasketStatusBar({ backgroundColor }: { backgroundColor?: string }) {
  const { statusBarColor } = useBasketTheme()
  return <StatusBar backgroundColor={backgroundColor ?? statusBarColor} barStyle="light-content" />
}
