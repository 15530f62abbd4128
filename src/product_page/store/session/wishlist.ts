/*
 * Defines the customer's wishlist calls and the single state entry that follows five of them. Both
 * list reads and the favourite check pass their answer on unchanged to that same entry. Creation,
 * deletion and update aren't followed here, so they leave it alone.
 */
import { defineCall } from '../calls/defineCall'
import { entrySlice, type CallFlags } from '../calls/follow'
import { customerChanged } from './customerChanged'

type Answer = Readonly<Record<string, unknown>>
const ofCustomer = { ofCustomer: true }

export const wishlistCalls = {
  attributes: defineCall<Answer>('FETCH_WISHLISTS_ATTRIBUTES', ofCustomer),
  list: defineCall<Answer>('FETCH_WISHLIST', ofCustomer),
  creation: defineCall<unknown>('CREATE_WISHLIST', ofCustomer),
  deletion: defineCall<unknown>('DELETE_WISHLIST', ofCustomer),
  update: defineCall<unknown>('UPDATE_WISHLIST', ofCustomer),
  addition: defineCall<unknown>('ADD_TO_WISHLIST', ofCustomer),
  removal: defineCall<unknown>('REMOVE_FROM_WISHLIST', ofCustomer),
  check: defineCall<Answer>('CHECK_FAVORITE', ofCustomer),
}

/**
 * The entry also returns to this on a restart, because `untilRestart` then passes undefined as the
 * state.
 */
const nothing: CallFlags & Answer = {}
const takeOver = { answered: (answer: Answer) => answer }

/** The customer's lists and saved products, as the back ends returned them last. */
export const wishlist = entrySlice(nothing, ({ follow, on }) => [
  follow(wishlistCalls.attributes, takeOver),
  follow(wishlistCalls.list, takeOver),
  follow(wishlistCalls.check, takeOver),
  follow(wishlistCalls.addition),
  follow(wishlistCalls.removal),
  on(customerChanged, () => nothing),
])
