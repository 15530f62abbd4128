import type { AttributeGroups } from '../product/attributes'

type Product = { readonly attributes?: AttributeGroups | null }
type Vehicle = { fipeCode?: string; measurements?: readonly { value?: string }[] }

const propertyOf = ({ attributes }: Product, wanted: string) =>
  attributes?.[0]?.properties?.find(({ name }) => name === wanted)

/** The measure of a tyre, in small letters. */
export const measureOf = (product: Product) => propertyOf(product, 'Medida')?.values?.[0]?.toLowerCase() ?? ''
/** The codes of the vehicles that a part is for. */
const codesOf = (product: Product) => propertyOf(product, 'Código FIPE')?.value ?? ''

/** Completes when the product fits the vehicle; a misfit rejects with its kind. */
export async function judgeVehicle(
  product: Product,
  isTyre: boolean,
  { fipeCode, measurements = [] }: Vehicle,
) {
  const measure = measureOf(product)
  const codes = codesOf(product)
  // What isn't known fits nothing.
  const fits = isTyre
    ? Boolean(measure) && measurements.some(({ value }) => value?.toLowerCase() === measure)
    : Boolean(fipeCode) && codes.includes(fipeCode ?? '')
  if (fits) return
  // Only where both sides are described is a misfit certain.
  const isCertain = Boolean(isTyre ? measure : codes) && measurements.length > 0
  const errorType = isCertain ? 'incompatible' : 'incompatibleWarning'
  throw Object.assign(new Error(errorType), { errorType })
}
