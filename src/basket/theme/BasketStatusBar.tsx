import { StatusBar } from 'react-native'
import { osName } from '../../platform/os'
import { useBasketTheme } from './BasketThemeProvider'

/** Colours the phone's status bar. */
export function BasketStatusBar({ backgroundColor }: { backgroundColor?: string }) {
  const { statusBarColor } = useBasketTheme()
  return (
    <StatusBar
      backgroundColor={backgroundColor ?? statusBarColor}
      barStyle={osName === 'ios' ? 'dark-content' : 'light-content'}
    />
  )
}
