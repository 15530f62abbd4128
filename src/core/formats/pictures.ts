const sizes = ['small', 'medium', 'big', 'large', 'extralarge'] as const
type Sizes = Partial<Record<(typeof sizes)[number], string | null>>

/** The name of the picture size that a published item shows: the first that it has. */
export const getSelectedImageURL = (item: object | null | undefined) =>
  sizes.find((size) => (item as Sizes)?.[size]) ?? null

export function getImageURL(item: object | null | undefined) {
  const size = getSelectedImageURL(item)
  return (size && (item as Sizes)[size]) ?? null
}

/** The running brand's heart, filled for a favourite. */
export const favoriteImage = (isFavorite: boolean) =>
  isFavorite ? globalThis.assets.heartFilled : globalThis.assets.heartEmpty
