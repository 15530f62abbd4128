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

test('an entry keeps its answer while the next one loads, and loses it with a failure', () => {
  const fulfilled = after(CART.createFulfilledAction(cart))
  const entry = { data: cart, error: null, status: 'FULFILLED' }
  expect(fulfilled.basketDomain.cart).toEqual(entry)
  const requested = basketRootReducer(fulfilled, CART.createRequestedAction())
  expect(requested.basketDomain.cart).toEqual({ ...entry, status: 'REQUESTED' })
  expect(requested.basketDomain.summary).toBe(fulfilled.basketDomain.summary)
  const failed = basketRootReducer(requested, CART.createFailedAction('late'))
  expect(failed.basketDomain.cart).toEqual({ data: null, error: 'late', status: 'FAILED' })
})

test('a reset empties every domain and the customer, but keeps the answer of the session', () => {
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
    'a new postal code for the calculation removes the selected option',
    [createFreightOptionSelectedAction('FAST'), createCepChangedAction('04538133')],
    { cep: '04538133', freightCalculatedFrom: 'ZIPCODE', selectedOption: null },
  ],
  [
    'a typed postal code also removes the address, but does not change what delivery is calculated from',
    [createAddressSelectedAction(address), createCepInsertedAction('04538133')],
    { cep: '04538133', selectedAddress: null, freightCalculatedFrom: 'ADDRESS' },
  ],
  [
    'an address removes the postal code',
    [createCepChangedAction('04538133'), createAddressSelectedAction(address)],
    { cep: '', selectedAddress: address, freightSelectionMode: 'addressList' },
  ],
  [
    'a store selects pick-up',
    [createStoreSelectedAction({ id: 's1', address: { zipCode: '50030230' } })],
    { cep: '50030230', selectedStoreId: 's1', selectedOption: 'PICK_UP_IN_STORE' },
  ],
  [
    'a reset removes the whole selection',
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
