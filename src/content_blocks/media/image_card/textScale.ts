import { PixelRatio } from 'react-native'

/** Dense screens get larger texts. */
export const textScale = () => (PixelRatio.get() <= 2 ? 1 : 1.2)
