import type { Picture, Variations } from '../../offers'
import type { ProductRecord } from '../product/formatProduct'

type Pictured = Pick<ProductRecord, 'images' | 'variations'>

/** The pictures of the chosen colour, else of the chosen size or flavour, else the product's own. */
export function shownPictures(
  { images, variations = {} }: Pictured,
  { Cor, Tamanho, Sabor }: Variations,
): readonly Picture[] {
  const chosen = [Cor, Tamanho, Sabor].find((value) => value && Object.hasOwn(variations, value))
  return (chosen && variations[chosen]) || (images ?? [])
}

export const pictureOnPage = ({ large, medium }: Picture) => large || medium || undefined
export const pictureToZoom = ({ extraLarge, ...smaller }: Picture) => extraLarge || pictureOnPage(smaller)
