import { sampleProducts } from '../catalogue/samples'
import { findProduct } from '../catalogue/products'
import { personOf, type CartWish } from '../people'
import type { World } from '../world'
import { pricedLine, type CartLine } from './pricedLine'

/** Where a cart is sent and by which delivery option; the default one if none is named. */
export type Destination = { cep?: string; freightOptionId?: string }

export type Cart = {
  id: string
  lines: CartLine[]
  coupon?: string
  /** The delivery for which a basket showed its total last. */
  shownFor?: Destination
  /** How many lines were ever added, for the ids of new ones. */
  made: number
  /** The minimum order value of its store, in cents. */
  minimum: number
  /** Set on the online cart: the customer's cart that was chosen or added to last, which opens in its place. */
  chosen?: string
}

const prefix = 'carrinho-'
/** The customer who owns an online or store cart; undefined for a visitor's. */
export const ownerOf = (cartId: string) => personOf(cartId.split('-')[1])

/** The cart with this id. Some customers have products in it from the start. */
export const cartOf = (world: World, id: string) =>
  world.keep(`cart:${id}`, (): Cart => {
    const { cart: wishes = [], storeMinimum: minimum = 5000 } = ownerOf(id) ?? {}
    return filledCart(id, wishes, minimum)
  })

function filledCart(id: string, wishes: CartWish[], minimum: number): Cart {
  const lines = wishes.map((wish, place) => lineFrom(wish, `l${place + 1}`))
  return { id, lines, made: lines.length, minimum }
}

/** The ids of a customer's store carts, one for each store, which exist beside the online one. */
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

/** The cart to show for the shell's cart id: the last chosen one, unless it is empty. */
export function chosenCart(world: World, id: string) {
  const cart = cartOf(world, id)
  const chosen = cartOf(world, cart.chosen ?? id)
  return chosen.lines.length ? chosen : cart
}

/** The cart that a product goes into: the customer's cart of that store, else the online one. */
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

/** The seller of a line; that of its offer where the line names none. */
const sellerOf = (line: NewLine) => pricedLine({ id: '', quantity: 1, services: [], ...line }).storeId

/** Whether a line is for the same SKU and seller, but from another physical store. */
export const isElsewhere = (line: NewLine, wanted: NewLine) =>
  line.sku === wanted.sku &&
  sellerOf(line) === sellerOf(wanted) &&
  Boolean(line.sellerStoreId && wanted.sellerStoreId) &&
  line.sellerStoreId !== wanted.sellerStoreId

/** The line for the same SKU, seller, store and condition, if the cart has one. */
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
