import type { ImageSourcePropType } from 'react-native'

type Loaders = Record<string, () => ImageSourcePropType>
/** The pictures that a brand's screens draw by name; a name that the brand lacks gives nothing. */
export type ImageIndex = Readonly<Record<string, ImageSourcePropType | undefined>>

declare global {
  /** The running brand's pictures. */
  var assets: ImageIndex
}

/** An index that loads each picture when its name is first read. */
export function imageIndex(loaders: Loaders): ImageIndex {
  const index = {}
  for (const [name, get] of Object.entries(loaders))
    Object.defineProperty(index, name, { get, enumerable: true })
  return index
}
