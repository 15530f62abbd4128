import { fieldsOf, listOf, readNumber, readRecord, readText, recordOf } from '../../../core/answers'
import type { Cart, CartLine, NearbyStore, StoreCategory, StoreProduct, StoreShelf } from './records'

/** Reads a list, and keeps a missing one apart from an empty one. */
const ifList =
  <Item>(read: (value: unknown) => Item[]) =>
  (value: unknown) =>
    Array.isArray(value) ? read(value) : undefined

const store = {
  id: readText,
  sellerId: readText,
  name: readText,
  image: readText,
  address: readText,
  displayAddress: readText,
  distance: recordOf<NonNullable<NearbyStore['distance']>>({ value: readText, unit: readText }),
  nextOpening: readText,
  nextClosing: readText,
  latitude: readNumber,
  longitude: readNumber,
}
export const readStore = fieldsOf<Partial<NearbyStore>>(store)
export const readStores = ifList(listOf<NearbyStore>(store, 'id'))

export const readCategories = ifList(
  listOf<StoreCategory>({ id: readText, name: readText, image: readText }, 'id'),
)

const product = {
  id: readText,
  sku: readText,
  name: readText,
  image: readText,
  // Without a price the product counts as unavailable.
  pricing: (value: unknown) => {
    const price = readText(readRecord(value).value)
    return price ? { value: price } : undefined
  },
  discount: fieldsOf<NonNullable<StoreProduct['discount']>>({
    priceWithoutDiscount: readText,
    rate: (rate) => readNumber(rate) ?? readText(rate),
  }),
}
export const readProducts = ifList(listOf<StoreProduct>(product, 'sku'))

export const readShelves = ifList(
  listOf<StoreShelf>({
    title: readText,
    tag: readText,
    link: readText,
    linkTitle: readText,
    cardTextType: readText,
    cardBackgroundColor: readText,
    products: readProducts,
  }),
)

const line = {
  id: readText,
  quantity: readNumber,
  maxQuantity: readNumber,
  storeId: readText,
  product: fieldsOf<NonNullable<CartLine['product']>>({
    sku: readText,
    sellerStoreId: readText,
    price: readNumber,
  }),
}
const readFields = fieldsOf<Partial<Cart>>({
  id: readText,
  lines: ifList(listOf<CartLine>(line, 'quantity')),
  storeProperties: fieldsOf({ minimumValue: readNumber }),
})

/** Reads a cart; nothing for an answer that isn't one. */
export function readCart(value: unknown): Cart | undefined {
  const { id, ...cart } = readFields(value)
  return id ? { ...cart, id } : undefined
}
