import { actionCreators as basketDomain } from './basketDomain'
import { basketRootReducer, type BasketState } from './basketStore'
import { changeCase } from './changeCase'
import { createSetCustomerDataAction } from './customer'
import { createResetDomainDataAction } from './domainEntry'
import {
  createAddressSelectedAction,
  createCepChangedAction,
  createCepInsertedAction,
  createFreightOptionSelectedAction,
  createResetSelectedAddressAction,
  createStoreSelectedAction,
} from './freight'
import { hideModalAction, showModalAction } from './modal'
import { actionCreators as paymentDomain } from './paymentDomain'

const after = (...actions: { type: string; payload?: unknown }[]) =>
  actions.reduce<BasketState | undefined>(basketRootReducer, undefined)!
const cart = { id: 'c1', lines: [] }
const { CART, SUMMARY } = basketDomain

test('an entry keeps its answer while the next one is on its way, and loses it with a failure', () => {
  const fulfilled = after(CART.createFulfilledAction(cart))
  const entry = { data: cart, error: null, status: 'FULFILLED' }
  expect(fulfilled.basketDomain.cart).toEqual(entry)
  const requested = basketRootReducer(fulfilled, CART.createRequestedAction())
  expect(requested.basketDomain.cart).toEqual({ ...entry, status: 'REQUESTED' })
  expect(requested.basketDomain.summary).toBe(fulfilled.basketDomain.summary)
  const failed = basketRootReducer(requested, CART.createFailedAction('late'))
  expect(failed.basketDomain.cart).toEqual({ data: null, error: 'late', status: 'FAILED' })
})

test('a reset empties every domain and the customer, but not what the session said of the payment', () => {
  const state = after(
    CART.createFulfilledAction(cart),
    SUMMARY.createFulfilledAction({ total: 3 }),
    createSetCustomerDataAction('7001', 'secret', 'true'),
    paymentDomain.BFF.createFulfilledAction({ next: 'PAYMENT' }),
    paymentDomain.BFF.createFailedAction('late'),
    createResetDomainDataAction(),
  )
  expect(state.basketDomain).toEqual(after({ type: '' }).basketDomain)
  expect(state.customer).toEqual({ id: '', token: '', constraints: [] })
  expect(state.paymentDomain).toEqual({ data: { next: 'PAYMENT' }, error: 'late', status: 'FAILED' })
})

const address = { id: 'a1', zipCode: '01310100' }
test.each([
  [
    'a postal code to reckon from takes the option away',
    [createFreightOptionSelectedAction('FAST'), createCepChangedAction('04538133')],
    { cep: '04538133', freightCalculatedFrom: 'ZIPCODE', selectedOption: null },
  ],
  [
    'a typed one also takes the address, and leaves from where delivery is reckoned',
    [createAddressSelectedAction(address), createCepInsertedAction('04538133')],
    { cep: '04538133', selectedAddress: null, freightCalculatedFrom: 'ADDRESS' },
  ],
  [
    'an address takes the postal code away',
    [createCepChangedAction('04538133'), createAddressSelectedAction(address)],
    { cep: '', selectedAddress: address, freightSelectionMode: 'addressList' },
  ],
  [
    'a store means picking up there',
    [createStoreSelectedAction({ id: 's1', address: { zipCode: '50030230' } })],
    { cep: '50030230', selectedStoreId: 's1', selectedOption: 'PICK_UP_IN_STORE' },
  ],
  [
    'a reset forgets all of it',
    [createCepChangedAction('04538133'), createResetSelectedAddressAction()],
    { cep: '', freightCalculatedFrom: 'NONE' },
  ],
])('delivery: %s', (_case, actions, expected) => {
  expect(after(...actions).freight).toMatchObject(expected)
})

test('options of a dialog stay for the next one, and go when it closes', () => {
  const closeHandler = () => undefined
  const shown = [
    showModalAction('first', { closeHandler }),
    showModalAction('second', { id: 'PICKUPINSTORE' }),
  ]
  expect(after(...shown).modal).toEqual({
    component: 'second',
    visibility: true,
    id: 'PICKUPINSTORE',
    closeHandler,
  })
  expect(after(...shown, hideModalAction()).modal).toEqual({ component: null, visibility: false })
})

test.each([
  ['camelize', 'CEP_INPUT_FREIGHT_OPTIONS', 'cepInputFreightOptions'],
  ['camelize', 'PRIMEPRICING', 'primepricing'],
  ['capitalize', 'sEGURO', 'Seguro'],
  ['other', 'As it is', 'As it is'],
])('%s %s', (mode, text, expected) => {
  expect(changeCase(mode, text)).toBe(expected)
})
