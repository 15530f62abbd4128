import { StatusBar as PlatformBar, type StatusBarProps } from 'react-native'
import { osName } from './os'

/** Android's status bar. That of an iPhone follows the colour behind it. */
export const StatusBar = (props: StatusBarProps) => osName !== 'ios' && <PlatformBar {...props} />
