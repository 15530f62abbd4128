import { readNumber, readRecord, readRecords, readText, type Given } from '../../../core/answers'
import type { Cart, CartLine, NearbyStore, StoreCategory, StoreProduct, StoreShelf } from './records'

/** The records of a list; none where there is no list, which isn't the same as an empty one. */
const listOf = <Read>(value: unknown, read: (record: Given) => Read | undefined) =>
  Array.isArray(value) ? readRecords(value, read) : undefined

/** The fields of a record that hold texts. */
const textsOf = <Name extends string>(given: Given, ...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, readText(given[name])])) as Record<Name, string | undefined>

export function readStore(given: Given): NearbyStore | undefined {
  const id = readText(given.id)
  const { value, unit } = textsOf(readRecord(given.distance), 'value', 'unit')
  return id
    ? {
        ...given,
        ...textsOf(given, 'sellerId', 'name', 'image', 'address', 'displayAddress'),
        ...textsOf(given, 'nextOpening', 'nextClosing'),
        id,
        distance: value ? { value, unit: unit ?? '' } : undefined,
        latitude: readNumber(given.latitude),
        longitude: readNumber(given.longitude),
      }
    : undefined
}
export const readStores = (value: unknown) => listOf(value, readStore)

export const readCategories = (value: unknown) =>
  listOf(value, (given): StoreCategory | undefined => {
    const { id, name, image } = textsOf(given, 'id', 'name', 'image')
    return id && name ? { id, name, image } : undefined
  })

const readProduct = (given: Given): StoreProduct | undefined => {
  const { id, sku, name, image } = textsOf(given, 'id', 'sku', 'name', 'image')
  const price = readText(readRecord(given.pricing).value)
  const { priceWithoutDiscount, rate } = textsOf(readRecord(given.discount), 'priceWithoutDiscount', 'rate')
  return id && sku
    ? {
        ...{ id, sku, name, image },
        // What has no price can't be bought.
        pricing: price ? { value: price } : undefined,
        discount: { priceWithoutDiscount, rate: rate === '0' ? undefined : rate },
      }
    : undefined
}
export const readProducts = (value: unknown) => listOf(value, readProduct)

export const readShelves = (value: unknown) =>
  listOf(value, (given): StoreShelf => ({
    ...textsOf(given, 'title', 'tag', 'link', 'linkTitle', 'cardTextType', 'cardBackgroundColor'),
    products: readProducts(given.products),
  }))

/** A cart; nothing in place of what is none. */
export function readCart(value: unknown): Cart | undefined {
  const given = readRecord(value)
  const id = readText(given.id)
  const minimumValue = readNumber(readRecord(given.storeProperties).minimumValue)
  return id ? { id, lines: listOf(given.lines, readLine), storeProperties: { minimumValue } } : undefined
}

function readLine(given: Given): CartLine | undefined {
  const id = readText(given.id)
  const quantity = readNumber(given.quantity)
  const product = readRecord(given.product)
  const { sku, sellerStoreId } = textsOf(product, 'sku', 'sellerStoreId')
  return id && quantity !== undefined
    ? {
        id,
        quantity,
        maxQuantity: readNumber(given.maxQuantity),
        storeId: readText(given.storeId),
        product: sku ? { sku, sellerStoreId, price: readNumber(product.price) } : undefined,
      }
    : undefined
}
