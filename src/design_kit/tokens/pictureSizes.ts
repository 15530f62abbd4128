/** The sizes of a picture in the order in which they stand in for a missing one. */
export const defaultSizeSequence = ['medium', 'small', 'extraSmall', 'large', 'extraLarge'] as const
type PictureSize = (typeof defaultSizeSequence)[number]
/** The addresses of one picture by size. */
export type ProductImageSources = Partial<Record<PictureSize, string>>

/** The address of the wanted size, else of its nearest substitute; an empty text when there are no sources. */
export function getDefaultSource(sources: ProductImageSources | null | undefined, size: PictureSize) {
  if (!sources) return ''
  return [size, ...defaultSizeSequence].map((name) => sources[name]).find(Boolean)
}
