import { Image, type ImageProps } from 'react-native'

/** A product's picture, decoded at the size in which it shows. Without an address its place stays empty. */
export function ProductPicture({ image, ...props }: ProductPictureProps) {
  const source = image ? { uri: image } : undefined
  return <Image {...props} source={source} resizeMode="contain" resizeMethod="resize" />
}
type ProductPictureProps = Pick<ImageProps, 'style' | 'onLoadEnd'> & { image?: string | null }
