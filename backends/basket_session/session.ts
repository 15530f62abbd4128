import { findPerson } from '../people'
import type { World } from '../world'

/** A customer's session in the basket, as the back end stores it. */
type Session = {
  cartId: string
  /** The cart that the shell fills. The customer may be looking at another one. */
  mainCartId: string
  customerId: string
  token: string
  /** The list for products that a visitor saves. */
  temporaryWishlistId: string
  /** Digits only; empty until the customer gives a place. */
  zipCode: string
  addressId: string
  freightOptionId: string
  hasWallet: boolean
  /** Increases with each answer. */
  step: number
}

/** Sent with every answer, and returned with the next request. */
export type Meta = { customerToken: string; customerId: string; cartId: string; screen: string; step: number }

/** The context of a request. */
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
