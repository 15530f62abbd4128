/*
 * Checks which delivery cookies the web checkout gets after different choices. Each case runs its
 * actions through the basket's own root reducer, so it also covers how they set
 * freightCalculatedFrom, and the cookies must match exactly.
 */
import { actionCreators as basketDomain } from '../store/basketDomain'
import { basketRootReducer, type BasketState } from '../store/basketStore'
import {
  createAddressSelectedAction,
  createCepChangedAction,
  createFreightOptionSelectedAction,
} from '../store/freight'
import { actionCreators as freightDomain } from '../store/freightDomain'
import { buildWebviewCookies } from './webviewCookies'

const atAddress = createAddressSelectedAction({ id: 'a1', zipCode: '01310100' })
const atPostalCode = createCepChangedAction('04538133')
/**
 * Makes the cart one for pick-up in a store, for which the selected option is not sent.
 */
const eligible = basketDomain.CART.createFulfilledAction({ pickUpInStore: { eligible: true } })
const fast = createFreightOptionSelectedAction('FAST')
/**
 * Adds EXPRESS to the quote. At an address, a pick-up cart gets a freightOptionId only then.
 */
const express = freightDomain.SELECTED_FREIGHT.createFulfilledAction({ options: [{ id: 'EXPRESS' }] })

test.each([
  ['an address and an option', [atAddress, fast], { selectedAddressId: 'a1', freightOptionId: 'FAST' }],
  [
    'an address, for a cart from a store that also sends it',
    [atAddress, fast, eligible, express],
    { selectedAddressId: 'a1', freightOptionId: 'EXPRESS' },
  ],
  ['an address, for a cart from a store', [atAddress, fast, eligible], { selectedAddressId: 'a1' }],
  ['a postal code', [atPostalCode, fast], { persistentCep: '04538133' }],
  [
    'a postal code, for a cart from a store',
    [atPostalCode, eligible],
    { persistentCep: '04538133', c_preferredFreightOptionId: 'EXPRESS' },
  ],
  ['nothing yet', [eligible], {}],
])('the checkout learns of %s', (_case, actions, cookies) => {
  // Starting from undefined makes the reducer supply its initial state for the first action.
  const state = actions.reduce<BasketState | undefined>(basketRootReducer, undefined)!
  expect(buildWebviewCookies(state)).toEqual(cookies)
})
