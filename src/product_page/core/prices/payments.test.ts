/*
 * Checks how payment options become the prices, labels and installment plans that the page shows.
 * Small builders turn a few numbers into an offer record, which goes either through `OfferManager`
 * or through `formatOfferPayments`. Both look options up by the codes of the `pilo` configuration,
 * so the offers here use the same codes as keys.
 */
import { productConfigurationOf } from '../config/productConfiguration'
import { getMaxInstallmentWithoutTax, getMaxIvuInstallmentWithoutTax } from './installments'
import { formatOfferPayments, getCardWithBestInstallment } from './offerPayments'
import { OfferManager } from './OfferManager'
import type { InstallmentPlan, OfferRecord } from './offerRecord'

const configuration = productConfigurationOf('pilo')
const { regularCard, brandCard, pokCard } = configuration.paymentMethodsCode

/**
 * Without interest and worth 10 by default, so that a case names only what it is about.
 */
const plan = (quantity: number, interestRate = 0, value = 10): InstallmentPlan => ({
  quantity,
  interestRate,
  value,
})
/**
 * A missing price has to leave the installments out: passing undefined to `plan` would pick its
 * default value of 10.
 */
const atOnce = (value?: number) => (value === undefined ? {} : { installments: [plan(1, 0, value)] })

type Prices = { boleto?: number; card?: number; brand?: number; preApproved?: number; sales?: number }
/**
 * A price that isn't given leaves its option in place, as a boleto with an undefined price or a
 * card without fields.
 */
const offerOf = ({ boleto, card, brand, preApproved, sales }: Prices): OfferRecord => ({
  id: '1',
  salesPrice: sales,
  paymentOptions: {
    BOLETO: { price: boleto },
    [regularCard]: atOnce(card),
    [brandCard]: atOnce(brand),
    [pokCard]: atOnce(preApproved),
  },
})
const managerOf = (prices: Prices) => new OfferManager({ offer: offerOf(prices), configuration })

// The last two columns are the sorted types and the labels left by `selectOptions`. A boleto at 80
// beats a card at 90 and stands alone; at 90 each, both stay. A sales price of 85 below both
// leaves no label. Equal prices keep the order boleto, card, sales, and a missing price goes last.
test.each([
  ['the boleto', { boleto: 80, card: 90, sales: 100 }, ['BOLETO', 'CARD', 'SALES'], ['no boleto']],
  [
    'both at one price',
    { boleto: 90, card: 90, sales: 90 },
    ['BOLETO', 'CARD', 'SALES'],
    ['no boleto', 'em 1x no cartão'],
  ],
  ['the price alone', { boleto: 95, card: 90, sales: 85 }, ['SALES', 'CARD', 'BOLETO'], []],
  ['no missing boleto', { card: 90, sales: 100 }, ['CARD', 'SALES', 'BOLETO'], ['em 1x no cartão']],
  ['nothing without prices', {}, ['BOLETO', 'CARD', 'SALES'], []],
])('leads with the cheapest payment: %s', (_case, prices, order, names) => {
  const manager = managerOf(prices)
  const views = manager.sortPaymentsByPrice()
  expect(views.map(({ type }) => type)).toEqual(order)
  expect(manager.selectOptions(views).map(({ display }) => display)).toEqual(names)
})

// The brand card costs 85. The pre-approved card replaces it only if the customer's status is
// 'preApproved' and its price is lower: 80 does, 90 doesn't.
test.each([
  ['a cheaper offer to the customer', 'preApproved', 80, 'PREAPPROVED_CARD'],
  ['no offer to others', undefined, 80, 'APPROVED_CARD'],
  ['no dearer offer', 'preApproved', 90, 'APPROVED_CARD'],
  ['no offer without a price', 'preApproved', undefined, 'APPROVED_CARD'],
])("shows the pre-approved card's price: %s", (_case, status, preApproved, type) => {
  expect(managerOf({ brand: 85, preApproved }).getBrandCardPrice(status).type).toBe(type)
})

test("reads a card's price, discount and cashback from its one-time payment", () => {
  // Cashback comes at two levels: the 5 of this plan is the one reported as `cashback`, while the
  // option's own 2 becomes `initialCashback`.
  const first = { ...plan(1, 0, 90), discount: { rate: 10 }, cashback: { rate: 5 } }
  const offer = {
    id: '1',
    paymentOptions: { [regularCard]: { cashback: { rate: 2 }, installments: [first] } },
  }
  const manager = new OfferManager({ offer, configuration })
  expect(manager.getCreditCardPrice()).toEqual({
    type: 'CARD',
    price: 90,
    discountRate: 10,
    display: 'em 1x no cartão',
    installments: [first],
    cashback: { rate: 5 },
    initialCashback: { rate: 2 },
  })
  // The offer has no entry for the brand card. A manager without offer or configuration still
  // answers, with an undefined price.
  expect([manager.hasBrandCard(), new OfferManager({}).getCreditCardPrice().price]).toEqual([
    false,
    undefined,
  ])
})

// A plan with interest in between doesn't end the search: the third has 1.9, yet the fourth is
// advertised. If every plan bears interest, the single payment is taken; an empty list gives
// undefined.
test.each([
  [[plan(1), plan(2), plan(3, 1.9), plan(4)], 4],
  [[plan(1, 1.9), plan(2, 1.9)], 1],
  [[], undefined],
])('advertises the longest plan without interest (%#)', (plans, quantity) => {
  expect(getMaxInstallmentWithoutTax(plans)?.quantity).toBe(quantity)
})

// The last number is the chosen plan's value and tells its source: 1 for the card, 2 for the
// wallet. Twelve wallet payments beat the card's ten, but a tie stays with the card, and the brand
// card ignores the wallet.
test.each([
  ['the card at a tie', [plan(10, 0, 1)], [plan(10, 0, 2)], 'creditCard', 1],
  ["the wallet's longer plan", [plan(10, 0, 1)], [plan(12, 0, 2)], 'creditCard', 2],
  ["the brand card's own", [plan(10, 0, 1)], [plan(12, 0, 2)], 'brandCard', 1],
  ['the wallet without a card', [], [plan(1, 0, 2)], 'creditCard', 2],
])('chooses between card and wallet: %s', (_case, installments, wallet, kind, value) => {
  const offer = { paymentOptions: { BPAY: { installments: wallet } } }
  expect(getMaxIvuInstallmentWithoutTax({ installments }, offer, kind)?.value).toBe(value)
})

/**
 * Only with this cookie does the brand card compete. Without it, a brand price of 85 is passed
 * over for the card at 90, which also wins its tie with the boleto.
 */
const cardHolder = { cookies: { c_finance: 'hasCard' } }
test.each([
  ['a card over the boleto', { boleto: 90, card: 90, brand: 85 }, undefined, 'creditCard'],
  ["the holder's card", { boleto: 90, card: 90, brand: 85 }, cardHolder, 'brandCard'],
  ['the boleto', { boleto: 80, card: 90, brand: 85 }, cardHolder, 'boleto'],
  ['the brand card at a tie', { boleto: 90, card: 90, brand: 90 }, cardHolder, 'brandCard'],
  ['no boleto without a price', { card: 90 }, undefined, 'creditCard'],
  ['the only price', { boleto: 90 }, undefined, 'boleto'],
])('names the cheapest payment: %s', (_case, prices, session, id) => {
  expect(formatOfferPayments(offerOf(prices), configuration, session).cheapestId).toBe(id)
})

test('summarises the cards', () => {
  // Both cards share this one-time payment of 90. Against a card price of 100 it gives
  // 'discountInCash'; against 90 it gives 'discount'.
  const first = { ...plan(1, 0, 90), discount: { rate: 10 }, primeDiscount: true }
  const offer: OfferRecord = {
    id: '1',
    paymentOptions: {
      [regularCard]: { price: 100, discount: { rate: 5 }, installments: [first, plan(6)] },
      [brandCard]: { price: 90, discount: { rate: 5 }, installments: [first, plan(8)] },
      BPAY: { installments: [plan(1), plan(12)] },
    },
  }
  const { creditCard, brandCard: brand } = formatOfferPayments(offer, configuration)
  expect(creditCard).toMatchObject({
    x1Price: 90,
    discountType: 'discountInCash',
    maxInstallment: { quantity: 12 },
    display: 'cartão de crédito',
    hasPrimeDiscount: true,
  })
  expect(brand).toMatchObject({
    discountType: 'discount',
    maxInstallment: { quantity: 8 },
    display: 'cartão Pilostra',
  })
  // The credit card wins with the wallet's 12 payments against the brand card's 8.
  expect(getCardWithBestInstallment(brand!, creditCard!)).toBe('creditCard')

  // With cashback off the wallet's plan no longer counts, so the card's own 6 payments remain. The
  // brand name's second word is left out of the card's label.
  const withoutCashback = { ...configuration, feature: { cashback: 'false' }, brandName: 'Ovrana Empresas' }
  const other = formatOfferPayments(offer, withoutCashback)
  expect(other.creditCard?.maxInstallment?.quantity).toBe(6)
  expect(other.brandCard?.display).toBe('cartão Ovrana')
  expect(formatOfferPayments({}, configuration)).toEqual({})
})

test('reads an answer with empty fields', () => {
  // Null needs its own test because default values in destructuring apply to undefined only.
  const empty = { discount: null, installments: null, cashback: null }
  const offer = { paymentOptions: { BOLETO: null, [regularCard]: empty, [brandCard]: empty, BPAY: empty } }
  expect(formatOfferPayments(offer, configuration).creditCard).toMatchObject({
    installments: [],
    discount: {},
  })
  expect(new OfferManager({ offer, configuration }).getCreditCardPrice()).toMatchObject({ installments: [] })
})
