import type { SkuRecord, VariationValues } from '../../../offers'

const sizes = ['XXPP', 'XPP', 'PP', 'P', 'M', 'G', 'GG', 'XG', 'XXG', 'XGG', 'XXGG']
const isNumber = (text: string) => /^\d+$/.test(text)
/** Codes such as "042" are sorted as texts among themselves, but by their number among plain numbers. */
const isPlainNumber = (text: string) => isNumber(text) && !text.startsWith('0')

/** The values of the SKUs by variation type: sizes from small to large, numbers in ascending order. */
export function listVariations(skus: readonly SkuRecord[]): VariationValues {
  const values = new Map<string, Set<string>>()
  for (const { variations } of skus)
    for (const [type, value] of Object.entries(variations)) {
      const known = values.get(type) ?? new Set()
      values.set(type, value ? known.add(value) : known)
    }
  return Object.fromEntries([...values].map(([type, known]) => [type, inOrder(type, [...known])]))
}

function inOrder(type: string, values: readonly string[]) {
  const isScale = type === 'Tamanho' && !isNumber(values[0] ?? '')
  return [...values].sort(isScale ? (a, b) => sizes.indexOf(a) - sizes.indexOf(b) : compare)
}

function compare(a: string, b: string) {
  if (!isPlainNumber(a) && !isPlainNumber(b)) return a < b ? -1 : Number(a > b)
  return isNumber(a) && isNumber(b) ? Number(a) - Number(b) : 0
}
