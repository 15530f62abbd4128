/*
 * Builds the requests that load the cart, change a line's quantity and delete a line. Each creator
 * first asks cartOf for the cart id kept in a cookie and returns undefined when there is none, so
 * no address is built without a cart. Failures go through aboutLine, which ties the back end's
 * message to the line concerned.
 */
import { FetchError } from '../requests/exchange'
import { refusalOf } from '../requests/refusal'
import { requestCreator } from '../store/calls/requestCreator'
import type { ProductState } from '../store/productState'
import { cartCall, cartDeletionCall, cartLineCall } from '../store/session/cart'
import {
  getCartCookieName,
  getCartUrl,
  getDeleteCartLineUrl,
  getQueryParameters,
  getUpdateCartLineUrl,
  isB2B,
} from './cartAddresses'

type LineId = string | number
const headers = { Accept: 'application/cart+json' }

/** Loads the customer's cart, if there is one. */
export const fetchCart = requestCreator(cartCall, (state) => {
  const cart = cartOf(state)
  return cart && { url: getCartUrl(cart) + getQueryParameters(cart.configuration), describe: aboutLine() }
})

export const updateCartLine = requestCreator(cartLineCall, (state, lineId: LineId, quantity: number) => {
  const cart = cartOf(state)
  return (
    cart && {
      url: getUpdateCartLineUrl({ ...cart, lineId }) + getQueryParameters(cart.configuration),
      method: 'POST',
      headers,
      body: { quantity, b2b: isB2B(cart.configuration) },
      describe: aboutLine(lineId),
    }
  )
})

export const deleteCartLine = requestCreator(cartDeletionCall, (state, lineId: LineId) => {
  const cart = cartOf(state)
  return (
    cart && {
      url: getDeleteCartLineUrl({ ...cart, lineId }),
      method: 'DELETE',
      headers,
      key: String(lineId),
      describe: aboutLine(lineId),
    }
  )
})

function cartOf({ configuration, session }: ProductState) {
  // The cookie's name depends on whether the sale is a company's, so the two kinds of cart stay
  // apart. An empty or non-text value counts as no cart.
  const cartId: unknown = session.cookies[getCartCookieName(configuration)]
  return typeof cartId === 'string' && cartId ? { cartId, configuration } : undefined
}

/** Describes a rejected request by the back end's answer and the line's id. */
const aboutLine = (lineId?: LineId) => (failure: unknown) => {
  const body = failure instanceof FetchError ? failure.body : undefined
  // The order matters: a message in the answer's body replaces the general one, and lineId comes
  // last so that the body can't override it.
  return { message: refusalOf(failure).message, ...(typeof body === 'object' ? body : {}), lineId }
}
