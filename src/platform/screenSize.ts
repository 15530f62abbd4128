import { Dimensions } from 'react-native'

type Size = { width: number; height: number }
let measured: Size | undefined
const size = () => (measured ??= Dimensions.get('window'))

/** The window's width, as it was when first asked for: turning the phone lays nothing out anew. */
export const screenWidth = () => size().width
export const screenHeight = () => size().height
