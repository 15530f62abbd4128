import type { AttributeGroups } from '../product/attributes'

type Product = { readonly attributes?: AttributeGroups | null }
type Vehicle = { fipeCode?: string; measurements?: readonly { value?: string }[] }

const propertyOf = ({ attributes }: Product, wanted: string) =>
  attributes?.[0]?.properties?.find(({ name }) => name === wanted)

/** A tyre's size, in lower case. */
export const measureOf = (product: Product) => propertyOf(product, 'Medida')?.values?.[0]?.toLowerCase() ?? ''
/** The codes of the vehicles that a part fits. */
const codesOf = (product: Product) => propertyOf(product, 'Código FIPE')?.value ?? ''

/** Resolves if the product fits the vehicle, and otherwise rejects with an `errorType`. */
export async function judgeVehicle(
  product: Product,
  isTyre: boolean,
  { fipeCode, measurements = [] }: Vehicle,
) {
  const measure = measureOf(product)
  const codes = codesOf(product)
  // Missing data never counts as a fit.
  const fits = isTyre
    ? Boolean(measure) && measurements.some(({ value }) => value?.toLowerCase() === measure)
    : Boolean(fipeCode) && codes.includes(fipeCode ?? '')
  if (fits) return
  // It is certain that the product doesn't fit only if both sides have data.
  const isCertain = Boolean(isTyre ? measure : codes) && measurements.length > 0
  const errorType = isCertain ? 'incompatible' : 'incompatibleWarning'
  throw Object.assign(new Error(errorType), { errorType })
}
