import { findPerson } from '../people'
import type { World } from '../world'

/** A customer's visit to the basket, as the back end remembers it. */
type Session = {
  cartId: string
  /** The cart that the shell fills. The customer may be looking at another one. */
  mainCartId: string
  customerId: string
  token: string
  /** Where a visitor's saved products go. */
  temporaryWishlistId: string
  /** Digits alone; none until the customer tells a place. */
  zipCode: string
  addressId: string
  freightOptionId: string
  hasWallet: boolean
  /** Grows with each answer. */
  step: number
}

/** What goes with every answer and comes back with the next request. */
export type Meta = { customerToken: string; customerId: string; cartId: string; screen: string; step: number }

/** Whom and what a request is about. */
export type Visit = { world: World; origin: string; brand: string; session: Session }

export const findSession = (world: World, cartId: string) =>
  world.keep(`basket-session:${cartId}`, (): Session => ({
    cartId,
    mainCartId: cartId,
    customerId: '',
    token: '',
    temporaryWishlistId: '',
    zipCode: '',
    addressId: '',
    freightOptionId: '',
    hasWallet: false,
    step: 0,
  }))

export const personIn = ({ customerId, token }: Session) => findPerson(customerId, token)
