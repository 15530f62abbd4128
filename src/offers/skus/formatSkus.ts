import { capitalize } from './capitalize'

/** Chosen or given variation values by type, such as {Cor: "Azul"}. */
export type Variations = Readonly<Record<string, string>>
export type PictureSize = 'small' | 'medium' | 'big' | 'large' | 'extraLarge'
export type Picture = Readonly<Partial<Record<PictureSize, string | null>>>
type Diff = { readonly type: string; readonly value: string }
/** Back ends sometimes leave a field out; a variation needs both. */
const isWhole = (diff: Partial<Diff>): diff is Diff => Boolean(diff.type && diff.value)

/** One SKU as its back end answers it. */
export type SkuAnswer = {
  readonly id: string
  readonly name?: string
  readonly images?: readonly Picture[]
  readonly eans?: readonly string[]
  readonly launchingAt?: string | null
  readonly diffs?: readonly Diff[] | null
  readonly kit?: readonly { readonly sku: { readonly id: string } }[]
  readonly _embedded?: {
    readonly product?: {
      readonly id?: string
      readonly _links?: { readonly self?: { readonly href?: string } }
    }
  }
}
export type SkuRecord = SkuAnswer & { readonly diffs: readonly Diff[]; readonly variations: Variations }

/** The SKUs with variations that can be compared. */
export const formatSkus = (skus?: readonly SkuAnswer[] | null): SkuRecord[] =>
  (skus ?? []).map((sku) => {
    const diffs = (sku.diffs ?? []).filter(isWhole)
    return { ...sku, diffs, variations: diffs.reduce(convertToVars, {}) }
  })

const mainColour = 'cor principal (moda)'
const typeNames = new Map([
  [mainColour, 'Cor'],
  ['ovra', 'Cor'],
  ['color', 'Cor'],
  ['size', 'Tamanho'],
])

/** The variations with one more of a SKU's values; a plain colour wins over the main colour of fashion items. */
export function convertToVars(variations: Variations, { type, value }: Diff): Variations {
  const name = type.toLowerCase()
  if (name === mainColour && Object.hasOwn(variations, 'Cor')) return variations
  return { ...variations, [capitalize(typeNames.get(name) ?? type)]: value }
}
