/*
 * Keeps the lists of saved products in a world: an array of lists per customer, and one list per
 * visitor's list id. The first access creates them, for some people with products from the
 * catalogue. Later calls get the same objects, so callers change them directly and the change
 * stays. The save functions go through `putFirst`, which has `savedProduct` fill in the details.
 */
import { productCell } from '../catalogue/cells'
import { pricedAs } from '../catalogue/offers'
import { findProduct, products, type Product } from '../catalogue/products'
import { personOf, visitorsList } from '../people'
import type { BackEndContext, World } from '../world'

export type Saved = { sku: string; properties: object }
export type List = {
  id: string
  name: string
  public: boolean
  main: boolean
  collaborators: object[]
  products: Saved[]
}

/**
 * `fields` is spread last, so it can replace any default, even the `id`.
 */
export const newList = (id: string, fields: Partial<List> = {}): List => ({
  id,
  name: 'Minha lista',
  public: false,
  main: false,
  collaborators: [],
  products: [],
  ...fields,
})

/** The customer's lists; the first one is the default. */
export function listsOf(world: World, customerId: string, origin: string) {
  return world.keep(`wishlist:${customerId}`, () => {
    // An unknown customer isn't regular and so starts with an empty default list.
    const { isRegular, favourites: count = 7 } = personOf(customerId) ?? {}
    // Takes the products at 0, 41, 82 and so on; with the default count of 7 the last one is at
    // 246, if the catalogue is that long.
    const favourites = isRegular ? products.filter((_product, index) => index % 41 === 0).slice(0, count) : []
    // One saved product has sold out since.
    if (isRegular) favourites.splice(3, 1, ...products.filter(isSoldOut).slice(0, 1))
    const saved = favourites.map((product) => savedProduct(product.variations[0]?.sku ?? product.id, origin))
    return [newList('principal', { name: 'Favoritos', main: true, products: saved })]
  })
}
/** Adds a SKU at the top of the customer's default list. */
export function saveFavourite(world: World, customerId: string, sku: string, origin: string) {
  const list = listsOf(world, customerId, origin).find(({ main }) => main)
  if (list) putFirst(list, sku, origin)
}
export function putFirst(list: List, sku: string, origin: string, given?: object) {
  // Drops the SKU's earlier entry, so saving B into A, B, C gives B, A, C. The list gets a new
  // array; one that was read from it before stays as it was.
  list.products = [savedProduct(sku, origin, given), ...list.products.filter((one) => one.sku !== sku)]
}
/** The same for a visitor's list. */
export const saveForVisitor = (world: World, listId: string, sku: string, origin: string) =>
  putFirst(temporaryList(world, listId, origin), sku, origin)
/**
 * A product without variations counts as sold out too.
 */
const isSoldOut = ({ variations }: Product) => !variations.some(({ stock }) => stock)

function savedProduct(sku: string, origin: string, given?: object): Saved {
  const product = findProduct(sku)
  // Given properties are stored as they are, and a SKU that the catalogue doesn't know gets an
  // empty object instead of failing.
  if (given || !product) return { sku, properties: given ?? {} }
  const { prodId, name, image, stock } = productCell(product, origin)
  return {
    sku,
    properties: {
      productId: prodId,
      name,
      image,
      stock: stock === 'true',
      price: pricedAs(product, sku).cents / 100,
    },
  }
}

/** The lists of the customer who sends the request. */
export const lists = (context: BackEndContext) =>
  listsOf(context.var.world, context.req.query('customerId') ?? '', context.var.origin)

/** A visitor's list. The one that the shell keeps already contains some products. */
export const temporaryList = (world: World, id: string, origin: string) =>
  world.keep(`temporary:${id}`, () => {
    // The three products at 60, 61 and 62; any other list starts empty.
    const earlier = id === visitorsList ? products.slice(60, 63) : []
    return newList(id, {
      products: earlier.map((product) => savedProduct(product.variations[0]?.sku ?? product.id, origin)),
    })
  })
