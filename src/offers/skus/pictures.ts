import type { Picture, PictureSize, SkuRecord, Variations } from './formatSkus'
import { findSkuByVars } from './selectSkus'

const sizes: readonly PictureSize[] = ['small', 'medium', 'big', 'large', 'extraLarge']

/** The picture in the wanted size, else in the next larger ones, else in the next smaller ones. */
export function getImage(wanted: PictureSize, picture: Picture = {}) {
  const place = sizes.indexOf(wanted)
  const order = [...sizes.slice(place), ...sizes.slice(0, place).reverse()]
  return order.map((size) => picture[size]).find(Boolean)
}

/** The picture in the wanted size or the nearest smaller one. */
export const chooseBestImage = (wanted: PictureSize, picture: Picture = {}) =>
  sizes
    .slice(0, sizes.indexOf(wanted) + 1)
    .reverse()
    .map((size) => picture[size])
    .find(Boolean) ?? null

/** The swatch of a chosen colour. */
export const getColorImage = (skus: readonly SkuRecord[], selection: Variations) =>
  findSkuByVars(skus, selection)?.images?.[0]?.small

export const getAlt = (name: string, index: number) => `Foto ${index + 1} - ${name}`

/** The pictures of each colour, size and flavour: those of the first SKU that has it and large pictures. */
export function groupImagesByVariations(skus: readonly SkuRecord[] = []): Record<string, readonly Picture[]> {
  const groups = new Map<string, readonly Picture[]>()
  for (const { images, variations } of skus) {
    if (!images?.[0]?.large) continue
    for (const value of [variations.Cor, variations.Tamanho, variations.Sabor])
      if (value && !groups.has(value)) groups.set(value, images)
  }
  return Object.fromEntries(groups)
}
