type Maybe<Value> = Value | null | undefined
type Product = { prodId?: string; productId?: string; name?: string }

const isPresent = <Value>(value: Maybe<Value>): value is Value => value !== null && value !== undefined

export const removeEmptyItemsOnArray = <Item>(list: readonly Maybe<Item>[]) => list.filter(isPresent)
export const anyValidItem = (list: readonly unknown[]) => list.some(isPresent)

/** The record without null, absent and empty values. */
export const removeEmptyAttributes = <Values extends object>(record: Values) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => !isEmpty(value))) as Partial<Values>
const isEmpty = (value: unknown) =>
  typeof value === 'object' && value ? !Object.keys(value).length : !isPresent(value) || value === ''

export const stringsInCSVFormat = (texts: readonly Maybe<string>[]) => texts.filter(Boolean).join(',')

/** Product ids as one text; the list holds ids or products. */
export const productIdsInCSVFormat = (products: readonly Maybe<string | Product>[]) =>
  stringsInCSVFormat(products.map((one) => (typeof one === 'string' ? one : one?.prodId || one?.productId)))

/** The first products as "<id>;<name>" in one text. */
export const productIdsAndNamesInCSVFormat = (
  products: readonly Maybe<string | Product>[],
  maximum?: number,
) =>
  stringsInCSVFormat(
    products
      .slice(0, maximum)
      .map((one) => (typeof one === 'object' && one ? `${one.prodId};${one.name}` : one)),
  )
