import { useContext } from 'react'
import { processColor, StatusBar, type ColorValue } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { osName } from '../../platform/os'
import { useIsUncovered } from './useIsUncovered'

/**
 * Sets the text of an iPhone's status bar to dark or light, so that it can be read on the colour behind it. Without a
 * colour it stays as it is.
 */
export const ReadableStatusBar = ({ on, ...place }: ReadableStatusBarProps) =>
  osName === 'ios' && on !== undefined && <IPhoneStatusBar on={on} {...place} />

type ReadableStatusBarProps = {
  on: ColorValue | undefined
  /** Whether the colour covers the whole window, including the shell's own bars. */
  isDialog?: boolean
}

/** Only the screen in front sets the status bar, and only if no bar of the shell's lies between the two. */
function IPhoneStatusBar({ on, isDialog }: ReadableStatusBarProps) {
  const isInFront = useIsUncovered()
  const reachesUp = useContext(SafeAreaInsetsContext)?.top !== 0
  if (!isInFront || !(isDialog || reachesUp)) return null
  return <StatusBar barStyle={isPale(on) ? 'dark-content' : 'light-content'} />
}

/** Whether dark text is easier to read on a colour than white text, by the colour's perceived brightness. */
function isPale(color: ColorValue | undefined) {
  const code = Number(processColor(color) ?? 0xffffff)
  const [red = 0, green = 0, blue = 0] = [16, 8, 0].map((bits) => (code >> bits) & 0xff)
  return 0.299 * red + 0.587 * green + 0.114 * blue > 180
}
