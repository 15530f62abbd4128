import type { SkuRecord, Variations } from './formatSkus'

type Skus = readonly SkuRecord[]

export const selectSkuById = (skus: Skus = [], id?: string): Partial<SkuRecord> =>
  skus.find((sku) => sku.id === id) ?? {}

export const getVariationsBySkuId = (skus: Skus, id?: string) => selectSkuById(skus, id).variations

const matches = (selection: Variations) => (sku: SkuRecord) =>
  Object.entries(selection).every(([type, value]) => sku.variations[type] === value)

/** The first SKU with every chosen value. */
export const findSkuByVars = (skus: Skus = [], selection: Variations = {}) => skus.find(matches(selection))

/** The ids of the SKUs with every chosen value. */
export const selectSkusByVars = (skus: Skus = [], selection: Variations = {}) =>
  skus.filter(matches(selection)).map(({ id }) => id)

/** The SKU with exactly the chosen values; the first one while nothing is chosen. */
export function getSelectedSku(selection: Variations = {}, skus: Skus = []): Partial<SkuRecord> {
  const count = Object.keys(selection).length
  const isWhole = ({ variations }: SkuRecord) => !count || Object.keys(variations).length === count
  return skus.find((sku) => isWhole(sku) && matches(selection)(sku)) ?? {}
}

/** The product behind the selection: variations may lead to a product's sibling. */
export const getDiffProductId = (selection: Variations | undefined, skus: Skus, productId: string) =>
  findSkuByVars(skus, selection)?._embedded?.product?.id ?? productId

export const isDiff = (_skus?: Skus) => false
