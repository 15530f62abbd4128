import type { ImageProps, ViewStyle } from 'react-native'
import { screenWidth } from '../../platform/screenSize'

const shape = (): ViewStyle => ({
  marginTop: 12,
  borderRadius: 6,
  borderColor: 'rgb(230,235,236)',
  overflow: 'hidden',
  backgroundColor: 'transparent',
  width: screenWidth() - 24,
})

/** The looks that published blocks share. */
export const commonStyles = {
  componentSpacing: (): ViewStyle => ({ ...shape(), marginBottom: 0, marginHorizontal: 12 }),
  componentShape: shape,
  roundCorner: { borderRadius: 6 } satisfies ViewStyle,
}

export const bannerImageSizing = () => ({
  resizeMode: 'contain' as ImageProps['resizeMode'],
  resizeMethod: 'scale' as ImageProps['resizeMethod'],
  width: screenWidth() - 12,
})
