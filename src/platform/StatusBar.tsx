import { StatusBar as PlatformBar, type StatusBarProps } from 'react-native'
import { osName } from './os'

/** Android's bar over the screen. An iPhone has only a clock there, which follows what is behind it. */
export const StatusBar = (props: StatusBarProps) => osName !== 'ios' && <PlatformBar {...props} />
