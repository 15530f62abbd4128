import { sampleProducts } from '../catalogue/samples'
import { findProduct } from '../catalogue/products'
import { personOf, type CartWish } from '../people'
import type { World } from '../world'
import { pricedLine, type CartLine } from './pricedLine'

export type Cart = {
  id: string
  lines: CartLine[]
  coupon?: string
  /** The way of delivery that its sums were last asked for; empty for the usual one. */
  summedFor?: string
  /** How many lines it ever had. */
  made: number
  /** The least that stores sell for, in cents. */
  minimum: number
  /** Of the customer's carts, the one that was chosen or added to last; it opens in place of this one. */
  chosen?: string
}

const prefix = 'carrinho-'
/** The customer whose cart it is, online or for a store; nobody for a visitor's. */
export const ownerOf = (cartId: string) => personOf(cartId.split('-')[1])

/** A cart of this world. Customers whose cart was filled on an earlier visit find it so. */
export const cartOf = (world: World, id: string) =>
  world.keep(`cart:${id}`, (): Cart => {
    const { cart: wishes = [], storeMinimum: minimum = 5000 } = ownerOf(id) ?? {}
    return filledCart(id, wishes, minimum)
  })

function filledCart(id: string, wishes: CartWish[], minimum: number): Cart {
  const lines = wishes.map((wish, place) => lineFrom(wish, `l${place + 1}`))
  return { id, lines, made: lines.length, minimum }
}

/** The ids of the carts that a customer holds beside the online one: one for each store. */
export const storeCartsOf = (world: World, customerId: string) =>
  world.keep(`store-carts:${customerId}`, () => {
    const { storeCarts = [], storeMinimum = 5000 } = personOf(customerId) ?? {}
    return storeCarts.map((wishes, place) => {
      const id = `${prefix}${customerId}-loja-${place + 1}`
      return world.keep(`cart:${id}`, () => filledCart(id, wishes, storeMinimum)).id
    })
  })

/** The online cart of the same customer. It is the only one that the shell knows. */
function mainCartOf(world: World, id: string) {
  const owner = ownerOf(id)
  return cartOf(world, owner ? prefix + owner.customerId : id)
}

export function chooseCart(world: World, id: string) {
  mainCartOf(world, id).chosen = id
}

/** What opens where a cart is asked for by the shell's id. */
export function chosenCart(world: World, id: string) {
  const cart = cartOf(world, id)
  const chosen = cartOf(world, cart.chosen ?? id)
  return chosen.lines.length ? chosen : cart
}

/** Where a product of a store belongs: into the customer's cart of that store, if there is one. */
export function cartForStore(world: World, id: string, sellerStoreId?: string) {
  const carts = storeCartsOf(world, ownerOf(id)?.customerId ?? '').map((cartId) => cartOf(world, cartId))
  const isThere = ({ lines }: Cart) => lines.some((line) => line.sellerStoreId === sellerStoreId)
  return carts.find(isThere) ?? mainCartOf(world, id)
}

function lineFrom({ product, quantity = 1, services = [], ...more }: CartWish, id: string): CartLine {
  const { variations = [] } = findProduct(sampleProducts[product]) ?? {}
  const { sku = '' } = variations.find(({ stock }) => stock) ?? variations[0] ?? {}
  return { id, sku, quantity, services, ...more }
}

export type NewLine = Partial<Omit<CartLine, 'id' | 'quantity'>> & { sku: string }

/** Whoever sells it, also where the line doesn't name them. */
const sellerOf = (line: NewLine) => pricedLine({ id: '', quantity: 1, services: [], ...line }).storeId

/** Whether a line holds the same thing of the same seller, but lies in another store. */
export const isElsewhere = (line: NewLine, wanted: NewLine) =>
  line.sku === wanted.sku &&
  sellerOf(line) === sellerOf(wanted) &&
  Boolean(line.sellerStoreId && wanted.sellerStoreId) &&
  line.sellerStoreId !== wanted.sellerStoreId

/** The line that holds the same thing from the same place, if the cart has one. */
export const sameLine = (cart: Cart, wanted: NewLine) =>
  cart.lines.find(
    (line) =>
      line.sku === wanted.sku &&
      sellerOf(line) === sellerOf(wanted) &&
      line.sellerStoreId === wanted.sellerStoreId &&
      (line.condition ?? 'NEW') === (wanted.condition ?? 'NEW'),
  )

export function addLine(cart: Cart, line: NewLine, quantity = 1) {
  const { sku, storeId, sellerStoreId, condition, services = [], isSentFromStore, isBooked } = line
  const id = `l${++cart.made}`
  cart.lines.push({
    id,
    sku,
    quantity,
    storeId,
    sellerStoreId,
    condition,
    services,
    isSentFromStore,
    isBooked,
  })
}

export const removeLine = (cart: Cart, id: string) =>
  void (cart.lines = cart.lines.filter((line) => line.id !== id))

export function changeLine(cart: Cart, id: string, change: (line: CartLine) => Partial<CartLine>) {
  cart.lines = cart.lines.map((line) => (line.id === id ? { ...line, ...change(line) } : line))
}
