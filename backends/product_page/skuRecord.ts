import { daysToLaunch } from '../catalogue/traits'
import type { Product } from '../catalogue/products'
import type { Variation } from '../catalogue/variations'
import type { World } from '../world'
import { picturesOf } from './pictures'

/** A product's name, without the colour if customers can choose that. */
export const nameWithoutColour = ({ name, colour, variations }: Product) =>
  hasColourChoice(variations) ? name.replace(` - ${colour}`, '') : name

const hasColourChoice = (variations: Variation[]) => new Set(variations.map(({ colour }) => colour)).size > 1

/** The properties that distinguish a variation. For clothes, the colour has a name of its own. */
function diffsOf({ department, variations }: Product, { colour, size, voltage }: Variation) {
  const colourType = department.id === 'moda' ? 'Cor Principal (Moda)' : 'Cor'
  const diffs = [
    [colourType, hasColourChoice(variations) ? colour : undefined],
    ['Tamanho', size],
    ['Voltagem', voltage],
  ]
  return diffs.flatMap(([type, value]) => (type && value ? [{ type, value }] : []))
}

/** One variation of a product, as its page lists them. */
export function skuRecord(product: Product, variation: Variation, world: World, origin: string) {
  const diffs = diffsOf(product, variation)
  const days = daysToLaunch(product)
  return {
    id: variation.sku,
    name: [nameWithoutColour(product), ...diffs.map(({ value }) => value)].join(' - '),
    images: picturesOf(product, variation.colour, origin),
    eans: [barcodeOf(variation.sku)],
    launchingAt:
      days &&
      `${world
        .time(days * 24)
        .toISOString()
        .slice(0, 10)}T03:00:00.000Z`,
    diffs,
    _embedded: {
      product: { id: product.id, _links: { self: { href: `/product/${product.id}` } } },
    },
  }
}

/** A barcode of thirteen digits, including the check digit. */
function barcodeOf(sku: string) {
  const digits = `789${sku.padStart(9, '0').slice(-9)}`
  const sum = [...digits].reduce((total, digit, place) => total + Number(digit) * (place % 2 ? 3 : 1), 0)
  return `${digits}${(10 - (sum % 10)) % 10}`
}
