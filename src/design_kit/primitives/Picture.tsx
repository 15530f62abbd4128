import { getDefaultSource, type ProductImageSources } from '../tokens/pictureSizes'
import { Image, type ImageProps } from './Image'

/** A picture that comes in several sizes, drawn in the medium one or its nearest substitute. */
export function Picture({ sources, ...props }: PictureProps) {
  return sources ? <Image {...props} src={getDefaultSource(sources, 'medium')} /> : null
}
type PictureProps = Omit<ImageProps, 'src'> & { sources?: ProductImageSources | null }
