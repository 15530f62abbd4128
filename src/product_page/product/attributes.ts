/** A technical detail of a product, such as its model; `values` if there are several. */
export type ProductProperty = {
  readonly id?: string
  readonly name?: string
  readonly value?: string
  readonly values?: readonly string[]
}
export type AttributeGroups = readonly { readonly properties?: readonly ProductProperty[] }[]
type WithAttributes = { readonly attributes?: AttributeGroups | null }
type Skus = readonly { readonly eans?: readonly string[] }[]

export const getEans = (skus: Skus = []) => [...new Set(skus.flatMap(({ eans }) => eans ?? []))]

type Rows = {
  productId?: string
  attributes?: AttributeGroups | null
  skus?: Skus
  excludedAttributes?: readonly string[]
}
/** The rows of the technical sheet: the codes first, then the product's own details. */
export function getAttributes({ productId, attributes, skus, excludedAttributes = [] }: Rows) {
  const eans = getEans(skus).join(', ')
  const rows: ProductProperty[] = [
    ...(productId ? [{ name: 'Código', value: productId }] : []),
    ...(eans ? [{ name: 'Código de barras', value: eans }] : []),
    ...propertiesOf({ attributes }),
  ]
  return rows.filter(({ name = '' }) => !excludedAttributes.includes(name))
}

const propertiesOf = (product?: WithAttributes) => product?.attributes?.[0]?.properties ?? []
const isAlike = (text: string | undefined, other: string) => text?.toLowerCase() === other.toLowerCase()

export const getAttributeFromProduct = (product: WithAttributes | undefined, attributeName: string) =>
  propertiesOf(product).find(({ name }) => isAlike(name, attributeName))?.value

export const getProductAttributes = (product: WithAttributes | undefined, attributeId: string) =>
  propertiesOf(product).find(({ id }) => id === attributeId)?.value

const hardcovers = ['Livro capa dura (hardcover)', 'Hardback', 'Capa Dura', 'Livro Capa Dura']
/** The detail that marks a hardcover book. */
export const isHardcover = (product?: WithAttributes) =>
  propertiesOf(product).find(({ value = '' }) => hardcovers.includes(value))

const authorTitles = ['Autor(a)', 'Autor do item', 'Autor/Artista', 'Autor']
/** The detail that names a book's authors. */
export const getAuthorName = (product?: WithAttributes) =>
  propertiesOf(product).find(({ name = '' }) => authorTitles.includes(name))

/** Whether the product is assorted, so that the customer can't choose its model and colour. */
export const canShowAssortedInfo = ({
  formatedAttributes,
}: {
  formatedAttributes: readonly ProductProperty[]
}) => formatedAttributes.some(({ name, value }) => isAlike(name, 'modelo') && isAlike(value, 'sortido'))
export const isAssorted = (product?: WithAttributes) =>
  canShowAssortedInfo({ formatedAttributes: propertiesOf(product) })
