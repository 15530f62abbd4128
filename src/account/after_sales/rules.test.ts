/*
 * Checks the rules of the form without rendering it, by calling plain functions and by feeding the
 * reducer lists of actions. `after` replays such a list from the initial state, and `exchange`
 * supplies the opening actions that the exchange tests share, so a case adds only the steps it is
 * about. The tests look at the resulting selections, because those make up the request.
 */
import type { RefundValue } from './AfterSalesRecord'
import { INITIAL_STATE, type AfterSalesState, type SelectedValues } from './AfterSalesState'
import {
  addChooseProduct,
  bankHandleText,
  chooseBank,
  chooseReason,
  exchangeCanceledReducer,
  getReturnOrExchangeSuccess,
  removeChooseProduct,
  setCarrierOptions,
  getCarrierOptions,
  setExchangeType,
  setQuantity,
  setRefund,
} from './afterSalesSlice'
import { chooseWay } from './chooseQuantity'
import { unitsOf } from './chosenProducts'
import { isComplete } from './isComplete'
import { readAfterSales } from './readRecords'
import { mergePayments } from './refunds'

/**
 * The card and the bill are in the group that gets merged. The voucher is in another one and has
 * to stay a separate option.
 */
const card: RefundValue = {
  id: 'CREDIT_CARD',
  label: 'Cartão',
  group: 'ORIGINAL_PAYMENT',
  value: 70,
  paymentSeq: 1,
}
const bill: RefundValue = { id: 'BILL', label: 'Conta', group: 'ORIGINAL_PAYMENT', value: 30, paymentSeq: 2 }
const voucher: RefundValue = { id: 'VOUCHER', label: 'Vale', group: 'VOUCHER', value: 100 }

test.each([
  [
    'several payments become one option, which comes first',
    [voucher, card, bill],
    ['Cartão e Conta', 'Vale'],
  ],
  ['a single payment stays where it is', [voucher, card], ['Vale', 'Cartão']],
  ['nothing stays nothing', [], []],
])('%s', (_case, refundValues, labels) => {
  const merged = mergePayments({ refundValues })
  expect(merged?.refundValues?.map(({ label }) => label)).toEqual(labels)
  // Merging twice has to give the same as merging once, so the merged option must not count as an
  // original payment itself.
  expect(mergePayments(merged)).toEqual(merged)
})

const item = { id: '1', skuId: 's1', productId: 'p1' }
const record = {
  initialOptions: [{ id: 'RETURN' }, { id: 'EXCHANGE' }],
  exchange: { productObj: { originalItems: [item] }, buttonType: 'GET' },
}
/**
 * Each action works on the state left by the one before, so the order of the arguments matters. No
 * store or middleware is involved.
 */
const after = (...actions: Parameters<typeof exchangeCanceledReducer>[1][]) =>
  actions.reduce<AfterSalesState>(exchangeCanceledReducer, INITIAL_STATE)
/**
 * Loads the record, chooses EXCHANGE, which is at index 1 of `initialOptions`, and sets how many
 * units go back. For similar products that number is also the upper limit of what can be chosen.
 */
const exchange = (units: number) =>
  [
    getReturnOrExchangeSuccess([record]),
    ...chooseWay({ id: 'EXCHANGE' }, 1, record),
    setQuantity({ value: units }, 0),
  ] as const
const same = setExchangeType({ id: 'SAME_PRODUCT' }, 0)
const similar = setExchangeType({ id: 'SIMILAR_PRODUCT' }, 1)

test('an exchange for the same product uses the latest quantity', () => {
  // The quantity goes from 1 to 2 after the exchange type was chosen, so the items of the request
  // have to be updated by the later action too.
  const { selectedValues } = after(...exchange(1), same, setQuantity({ value: 2 }, 1))
  expect(selectedValues.exchangeType?.obj).toEqual({
    id: 'SAME_PRODUCT',
    newItems: [{ ...item, quantity: 2 }],
  })
})

const blue = { label: 'Cor', value: 'Azul' }
const volts = { label: 'Voltagem', value: '220' }
/**
 * A stock of 1 is what limits `small`. `large` has 5, so there the number of units sent back is
 * reached first.
 */
const small = { skuId: 'a', stock: 1, label: 'P' }
const large = { skuId: 'b', stock: 5, label: 'G' }

test.each([
  [
    'not more than there are in stock',
    [addChooseProduct(blue, small), addChooseProduct(blue, small)],
    { a: 1 },
  ],
  ['not more than are sent back', [1, 2, 3].map(() => addChooseProduct(volts, large)), { b: 2 }],
  [
    'none after the last one is removed',
    [addChooseProduct(blue, small), removeChooseProduct(blue, small)],
    {},
  ],
  [
    'those chosen, when another one is removed',
    [addChooseProduct(blue, small), removeChooseProduct(blue, large)],
    { a: 1 },
  ],
])('similar products: %s', (_case, actions, units) => {
  // Two units are sent back in each case. `small`, added twice, stops at its stock of 1, and
  // `large`, added three times, stops at 2. Because `similar` follows `same`, the items of the
  // first exchange type also have to be gone from the request.
  const { chooseProducts, selectedValues } = after(...exchange(2), same, similar, ...actions)
  const chosen = Object.values(chooseProducts.products)
  expect(Object.fromEntries(chosen.map(({ skuId, quantity }) => [skuId, quantity]))).toEqual(units)
  // The total is kept in the state next to the products, so adding and removing have to change
  // both together.
  expect(chooseProducts.totalQuantity).toBe(chosen.reduce((sum, { quantity }) => sum + quantity, 0))
  expect(selectedValues.exchangeType?.obj).toEqual({ id: 'SIMILAR_PRODUCT', newItems: chosen })
})

test('another carrier moves to the end of the request, and choosing return or exchange again clears it', () => {
  const planning = getCarrierOptions({ id: 'CARRIER_EXCHANGE', carrierOptions: [] })
  const chosen = [
    ...exchange(1),
    planning,
    setCarrierOptions({ obj: 1 }, 0),
    same,
    setCarrierOptions({ obj: 2 }, 1),
  ]
  const state = after(...chosen)
  // `Object.values` follows the order in which these keys were added. To come last, the carrier
  // has to be taken out and added again after `same`; overwriting it in place would leave it ahead
  // of the exchange type.
  expect(Object.values(state.selectedValues).at(-1)).toEqual({ id: 'CARRIER_EXCHANGE', obj: 2 })
  expect(after(...chosen, ...chooseWay({ id: 'EXCHANGE' }, 1, record))).toMatchObject({
    carrierOptions: undefined,
    button: { type: 'GET' },
    selectedValues: { exchange: {} },
  })
})

/**
 * Enough for a complete return. The cases below take the reason away, or add a bank account or a
 * carrier that is still to be chosen.
 */
const made: SelectedValues = {
  return: { id: 'RETURN', obj: {} },
  quantity: { id: 'QUANTITY', obj: { quantity: 2 } },
  refund: { id: 'REFUND', obj: { refunds: [] } },
  reason: { id: 'REASON', obj: { causes: [] } },
}
const { reason: _reason, ...unexplained } = made
/**
 * The bank's id decides whether `agencyDigit` is required: "237" is complete without it, "001" is
 * not. The number 1 has to count as "001", since ids keep the type they came with.
 */
const account = { id: '237', agencyId: '1', account: '2', digit: '3' }
const bank = (obj: object) => ({ selectedValues: { ...made, bank: { id: 'BANK', obj } } })

test.each<[string, Partial<AfterSalesState>, boolean]>([
  ['with every choice made', { selectedValues: made }, true],
  ['without a reason', { selectedValues: unexplained, data: [{ reasonOptions: [{}] }] }, false],
  ['without a reason where none is offered', { selectedValues: unexplained, data: [{}] }, true],
  ['with a whole bank account', bank(account), true],
  ['with half a bank account', bank({ ...account, digit: '' }), false],
  ['with an agency whose digit is missing', bank({ ...account, id: '001' }), false],
  ['with an agency whose digit is missing, of a bank known by a number', bank({ ...account, id: 1 }), false],
  ['with that digit', bank({ ...account, id: '001', agencyDigit: 'X' }), true],
  ['with no carrier chosen yet', { selectedValues: made, carrierOptions: { selectedIndex: -1 } }, false],
])('a return %s', (_case, choices, ready) => {
  // The choices are laid over the initial state field by field, so a case's `selectedValues`
  // replaces the initial one whole.
  expect(isComplete('RETURN', { ...INITIAL_STATE, ...choices })).toBe(ready)
})

// The matcher tells 12 from "12", so a conversion anywhere between reading the record and building
// the selections makes one of the two runs fail.
test.each([12, '12'])('an id that comes as %j is sent back unchanged', (id) => {
  const refundValues = [{ id, group: id }]
  const [given = {}] = readAfterSales([
    {
      reasonOptions: [{ causeId: id, reasonId: id }],
      bankOptions: [{ bankId: id }],
      quantityOptions: [{ value: 1, refundOptions: { refundValues } }],
      variationOptions: [{ secondaryVariationOptions: [{ skuId: id }] }],
    },
  ])
  const [variation] = given.variationOptions!
  const [option] = variation!.secondaryVariationOptions!
  // Adding twice and removing once leaves 1 unit, provided both actions recognise the same
  // `skuId`, whichever type it has. The option comes without a `stock`, so a missing stock must
  // not block the second unit.
  const { chooseProducts, selectedValues } = after(
    ...exchange(2),
    chooseReason({ item: given.reasonOptions![0]! }),
    chooseBank(given.bankOptions![0]!),
    setRefund(given.quantityOptions![0]!.refundOptions!.refundValues![0]!, 0),
    ...[addChooseProduct, addChooseProduct, removeChooseProduct].map((change) => change(variation!, option!)),
  )
  expect(unitsOf(chooseProducts, id)).toBe(1)
  expect(selectedValues).toMatchObject({
    reason: { obj: { causes: [{ id, reasons: [{ id }] }] } },
    bank: { obj: { id } },
    refund: { obj: { refunds: refundValues } },
    exchangeType: { obj: { newItems: [{ skuId: id }] } },
  })
})

test('the typed bank account stays when another bank is chosen', () => {
  // The agency is typed before any bank is chosen. Choosing one has to set the `id` beside it
  // instead of starting a new account.
  const state = after(bankHandleText('agencyId', '1234'), chooseBank({ buttonLabel: 'B', bankId: '237' }))
  expect(state.selectedValues.bank?.obj).toEqual({ id: '237', agencyId: '1234' })
})
