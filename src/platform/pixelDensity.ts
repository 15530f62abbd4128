import { PixelRatio } from 'react-native'

/** How many of the display's pixels make a point. */
export const pixelDensity = () => PixelRatio.get()
