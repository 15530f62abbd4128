import { createAction } from '@reduxjs/toolkit'
import type { FreightQuote } from '../entities/freightRecord'
import { defineCall } from '../calls/defineCall'
import { entrySlice, type CallFlags } from '../calls/follow'
import { customerChanged } from './customerChanged'

type LineId = string | number
type CartAnswer = {
  readonly id?: string
  readonly lines?: readonly unknown[]
  readonly [more: string]: unknown
}
/** Why a change of the cart was rejected, and for which line. */
type CartFailure = { readonly message?: string; readonly lineId?: LineId }
type CartFreight = CallFlags & Partial<FreightQuote>

const settings = { failureName: 'API_CART_FAILURE', ofCustomer: true }
export const cartCall = defineCall<CartAnswer, CartFailure>('FETCH_CART', settings)
export const cartLineCall = defineCall<CartAnswer, CartFailure>('CART_UPDATE_LINE', settings)
export const cartDeletionCall = defineCall<CartAnswer, CartFailure>('CART_DELETE_LINE', settings)
export const cartFreightCall = defineCall<FreightQuote>('FETCH_CART_FREIGHT')
export const resetCartFreight = createAction('RESET_CART_FREIGHT')

const empty: CallFlags & CartAnswer & { readonly freight?: CartFreight } = { lines: [] }
const takeOver = { answered: (cart: CartAnswer) => cart }

/** The customer's cart, as the back end returned it last. */
export const cart = entrySlice(empty, ({ follow, on }) => [
  follow(cartCall, takeOver),
  follow(cartLineCall, takeOver),
  follow(cartDeletionCall, takeOver),
  on(cartFreightCall.request, (state) => ({ ...state, freight: { isLoading: true } })),
  on(cartFreightCall.success, (state, freight) => ({ ...state, freight })),
  on(cartFreightCall.failure, (state, error) => ({ ...state, freight: { error: error ?? true } })),
  on(resetCartFreight, (state) => ({ ...state, freight: undefined })),
  on(customerChanged, () => empty),
])
