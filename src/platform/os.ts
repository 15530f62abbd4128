import { Platform } from 'react-native'

/** The operating system's name, as back ends and the shell know it. */
export const osName: string = Platform.OS
