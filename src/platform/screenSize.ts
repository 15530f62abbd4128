import { Dimensions } from 'react-native'

type Size = { width: number; height: number }
let measured: Size | undefined
const size = () => (measured ??= Dimensions.get('window'))

/** The window's width when it was first asked for: turning the phone doesn't change the layout. */
export const screenWidth = () => size().width
export const screenHeight = () => size().height
