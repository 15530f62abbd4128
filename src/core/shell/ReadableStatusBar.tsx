import { useContext } from 'react'
import { processColor, StatusBar, type ColorValue } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { osName } from '../../platform/os'
import { useIsUncovered } from './useIsUncovered'

/** Writes an iPhone's clock dark or light, as can be read on the colour behind it. Without one it stays as it is. */
export const ReadableStatusBar = ({ on, ...place }: ReadableStatusBarProps) =>
  osName === 'ios' && on !== undefined && <IPhoneStatusBar on={on} {...place} />

type ReadableStatusBarProps = {
  on: ColorValue | undefined
  /** Whether that lies over the whole window, also over the shell's own bars. */
  isDialog?: boolean
}

/** Of the screens that are open, only the one in front is heard, and only where no bar of the shell's lies above it. */
function IPhoneStatusBar({ on, isDialog }: ReadableStatusBarProps) {
  const isInFront = useIsUncovered()
  const reachesUp = useContext(SafeAreaInsetsContext)?.top !== 0
  if (!isInFront || !(isDialog || reachesUp)) return null
  return <StatusBar barStyle={isPale(on) ? 'dark-content' : 'light-content'} />
}

/** Whether dark words are easier to read on a colour than white ones, as the eye weighs red, green and blue. */
function isPale(color: ColorValue | undefined) {
  const code = Number(processColor(color) ?? 0xffffff)
  const [red = 0, green = 0, blue = 0] = [16, 8, 0].map((bits) => (code >> bits) & 0xff)
  return 0.299 * red + 0.587 * green + 0.114 * blue > 180
}
