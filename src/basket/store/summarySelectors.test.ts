/*
 * Checks what the summary derives from the basket's state: payment previews, buttons, delivery
 * price and the form of the delivery card. The button and price tests send actions through the
 * root reducer and read the result with selectors, while the other two pass plain arguments.
 */
import { actionCreators as basketDomain } from './basketDomain'
import { basketRootReducer, type BasketState } from './basketStore'
import { configActionCreators } from './config'
import { createFreightOptionSelectedAction } from './freight'
import { actionCreators as freightDomain } from './freightDomain'
import { freightBoxState, freightPrice, getSelectedOrDefaultFreightOption } from './freightSelectors'
import { getSummaryPreviews } from './paymentPreviews'
import type { CartRecord, FreightOption } from './records'
import { getSummaryInfo } from './summarySelectors'

/**
 * Starts from undefined so that the reducer supplies its own initial state. Called with no actions
 * it would return undefined, despite the assertion.
 */
const after = (...actions: { type: string; payload?: unknown }[]) =>
  actions.reduce<BasketState | undefined>(basketRootReducer, undefined)!

/**
 * WALLET comes first here but last in the expected result, which shows that the order isn't taken
 * from the input.
 */
const ways = {
  total: 100,
  previews: [
    { paymentOptionId: 'WALLET', amount: 100, cashback: 5 },
    { paymentOptionId: 'CARTAO_MASTERCARD', amount: 90, installment: true },
    { paymentOptionId: 'CARTAO_MASTERCARD', amount: 100 },
    { paymentOptionId: 'CARTAO_PILO_VISA', amount: 95 },
    { paymentOptionId: 'BOLETO', amount: 90, discount: { sourceValue: 10 } },
  ],
}
test('payment methods show in a fixed order, and only if they make the order cheaper', () => {
  const previews = getSummaryPreviews({ name: 'Pilostra', card: 'CARTAO_PILO_VISA' }, ways)
  expect(previews.map(({ title, value, additionalInfo }) => [title, value, additionalInfo])).toEqual([
    ['no boleto', 90, '10% de desconto'],
    ['no cartão Pilostra em 1x', 95, null],
    ['na Ivu', 100, 'ganhe de volta R$ 5,00'],
  ])
  // Without a total there is nothing to compare the amounts with, so no preview is expected.
  expect(getSummaryPreviews({}, { ...ways, total: undefined })).toEqual([])
})

// A minimum of 50 with 10 missing swaps the continue button for the one that adds products, but
// only while the brand's flag is on. The wallet button is expected in no case.
test.each([
  ['a cart without a minimum', true, undefined, ['continue']],
  ['a store cart below its minimum', true, { minimumValue: 50, missingValue: 10 }, ['more']],
  ['a store cart that reached it', true, { minimumValue: 50, missingValue: 0 }, ['continue']],
  ['a brand without minimums', false, { minimumValue: 50, missingValue: 10 }, ['continue']],
])('%s has the right button', (_case, enableMinimumCart, storeProperties, buttons) => {
  const cart: CartRecord = { lines: [], storeProperties }
  const info = getSummaryInfo(
    after(
      configActionCreators.createFulfilledAction({ enableMinimumCart }),
      basketDomain.CART.createFulfilledAction(cart),
    ),
  )
  const shown = {
    continue: info.shouldDisplayContinueButton,
    more: info.shouldDisplayAddMoreProductsButton,
    wallet: info.shouldDisplayWalletButton,
  }
  // Lists the names of the buttons that show, so an unexpected extra button fails the case too.
  expect(Object.entries(shown).flatMap(([name, shows]) => (shows ? name : []))).toEqual(buttons)
})

const options: FreightOption[] = [
  { id: 'SLOW', price: 5 },
  { id: 'FAST', price: 9, default: true },
]
// The last list has no default, so the price is 0 and not the 5 of the only option on offer.
test.each([
  ['the chosen option', 'SLOW', options, 5],
  ["the back end's choice where the chosen one isn't offered", 'GONE', options, 9],
  ['nothing where there is neither', 'GONE', [{ id: 'SLOW', price: 5 }], 0],
])('delivery costs %s', (_case, chosen, offered, price) => {
  const state = after(
    freightDomain.SELECTED_FREIGHT.createFulfilledAction({ options: offered }),
    createFreightOptionSelectedAction(chosen),
  )
  expect(freightPrice(state)).toBe(price)
  expect(getSelectedOrDefaultFreightOption(state).price ?? 0).toBe(price)
})

test('the delivery card shows the first state that applies, starting with loading', () => {
  const flags = {
    isFreightLoading: true,
    isAllVirtualProducts: true,
    isShipFromStore: true,
    isPickupInStoreElegible: true,
    shouldDisplaySelectedFreightDetails: true,
  }
  // Each pass turns off the flags before its own: pass 0 leaves all on and gives LOADING, pass 2
  // turns off the first two and gives SHIP_FROM_STORE. The key order of `flags` is thus the
  // precedence under test.
  const forms = Object.keys(flags).map((_flag, index, names) =>
    freightBoxState({ ...flags, ...Object.fromEntries(names.slice(0, index).map((name) => [name, false])) }),
  )
  expect(forms).toEqual(['LOADING', 'VIRTUAL_PRODUCTS', 'SHIP_FROM_STORE', 'PICK_UP_IN_STORE', 'SELECTED'])
})
