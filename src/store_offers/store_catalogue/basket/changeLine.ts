import {
  addLineToCart,
  deleteLineFromCart,
  getCartLineBySellerId,
  getCartLineBySellerStoreId,
  updateLineOnCart,
} from '../state/cartLines'
import type { Cart, CartLine, NearbyStore } from '../state/records'
import { failureTexts, type FailureType } from './failures'
import { limitNotice, unitsNotice, type Notice, type Refusal } from './refusals'

export type Change = 'ADD' | 'INCREMENT' | 'DECREMENT'
/** A product of a store, and the cart that it goes into. */
type Wish = { cart: Cart; sku: string; store: Pick<NearbyStore, 'id' | 'sellerId'> }
/** The result of a change. */
export type Outcome = {
  /** The new cart; missing where nothing changed. */
  cart?: Cart
  /** What the customer is told about a change that failed. */
  notice?: Notice
  failure?: FailureType
  /** The product was in the cart for another store of the seller, and was replaced by this store's. */
  isMoved?: boolean
}

/** Adds or removes one piece of a product. If the cart refuses, the result says why. */
export async function changeLine(change: Change, wish: Wish): Promise<Outcome> {
  if (change === 'ADD') return add(wish)
  const line = lineOf(wish, wish.cart)
  if (!line) return {}
  return change === 'INCREMENT' ? increment(wish, line) : decrement(wish, line)
}

/** The result of a change that threw an error, or whose cart couldn't be loaded. */
export const brokenStep = (change: Change) => failed(unexpected[change])

const unexpected = {
  ADD: 'ADD_PRESS_ERROR',
  INCREMENT: 'INC_PRESS_ERROR',
  DECREMENT: 'DEC_PRESS_ERROR',
} as const

async function add(wish: Wish): Promise<Outcome> {
  const { cart, sku, store } = wish
  const put = () => addLineToCart(cart.id, sku, store.sellerId, store.id)
  const answer = await put()
  if (isCart(answer)) return withoutEmptyLine(wish, answer)
  if (!isRefusal(answer)) return failed('ADD_ITEM_ERROR')
  const notice = limitNotice(answer, cart)
  if (notice) return { notice }

  // A refusal without a reason means that the cart holds the same product from another store of the seller.
  const elsewhere = getCartLineBySellerId(cart, sku, store.sellerId)
  if (!elsewhere) return failed('ADD_PRESS_ERROR')
  const emptied = await deleteLineFromCart(cart.id, elsewhere.id)
  if (!isCart(emptied)) return failed('REMOVE_CONFLICT_PRODUCT_ERROR')
  const moved = await put()
  if (!isCart(moved)) return { cart: emptied, ...failed('ADD_PRODUCT_AFTER_RESOLVE_CONFLICT') }
  return { cart: emptied, isMoved: true, ...(await withoutEmptyLine(wish, moved)) }
}

/** For a product that has sold out, the back end adds a line with the quantity 0, which is removed here. */
export async function withoutEmptyLine(wish: Omit<Wish, 'cart'>, cart: Cart): Promise<Outcome> {
  const line = lineOf(wish, cart)
  if (line?.quantity !== 0) return { cart }
  const left = await deleteLineFromCart(cart.id, line.id)
  return isCart(left) ? { cart: left, ...failed('EMPTY_STOCK_ERROR') } : failed('REMOVE_EMPTY_PRODUCT_ERROR')
}

async function increment(wish: Wish, line: CartLine): Promise<Outcome> {
  const quantity = line.quantity + 1
  const answer = await updateLineOnCart(wish.cart.id, line.id, { quantity })
  if (isCart(answer)) {
    const { maxQuantity = quantity } = lineOf(wish, answer) ?? {}
    return quantity <= maxQuantity ? { cart: answer } : tooMany(maxQuantity)
  }
  if (!isRefusal(answer)) return failed('INCREMENT_ITEM_ERROR')
  const notice = limitNotice(answer, wish.cart)
  return notice ? { notice } : tooMany(line.maxQuantity)
}

async function decrement({ cart }: Wish, line: CartLine): Promise<Outcome> {
  const quantity = line.quantity - 1
  const answer = await (quantity > 0
    ? updateLineOnCart(cart.id, line.id, { quantity })
    : deleteLineFromCart(cart.id, line.id))
  if (isCart(answer)) return { cart: answer }
  return failed(quantity > 0 ? 'DECREMENT_ITEM_ERROR' : 'REMOVE_ITEM_ERROR')
}

const lineOf = ({ sku, store }: Omit<Wish, 'cart'>, cart: Cart) =>
  getCartLineBySellerStoreId(cart, sku, store.sellerId, store.id)

const isCart = (answer: unknown): answer is Cart => Array.isArray((answer as Cart | undefined)?.lines)
const isRefusal = (answer: unknown): answer is Refusal => (answer as Refusal | undefined)?.status === 422

const failed = (failure: FailureType): Outcome => ({ failure, notice: { message: failureTexts[failure] } })
const tooMany = (most?: number): Outcome =>
  most === undefined ? failed('MAX_ITEMS_ERROR') : { failure: 'MAX_ITEMS_ERROR', notice: unitsNotice(most) }
