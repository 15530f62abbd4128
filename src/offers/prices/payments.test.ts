/*
 * Checks how an offer's payment options become prices to show: which payment leads, when the
 * pre-approved card takes the brand card's place, and which instalment plan is advertised. The
 * helpers build offers from a few numbers and file each payment under the code by which the
 * configuration, or its own name, lets it be found.
 */
import { getMaxInstallmentWithoutTax, getMaxIvuInstallmentWithoutTax } from './installments'
import { OfferManager } from './OfferManager'
import type { InstallmentPlan, OfferRecord } from './offerRecord'

/**
 * Only the first two codes go into the configuration. The third needs no entry, because
 * `paymentOption` falls back to the payment's name where no code is set.
 */
const [regularCard, brandCard, pokCard] = ['CARTAO_VISA', 'CARTAO_DA_LOJA', 'CARTAO_PRE_APROVADO']
const configuration = { paymentMethodsCode: { regularCard, brandCard } }

const plan = (quantity: number, interestRate = 0, value = 10): InstallmentPlan => ({
  quantity,
  interestRate,
  value,
})
/**
 * Without a value there is no first plan at all, so the card's price is undefined and not 0.
 */
const atOnce = (value?: number) => (value === undefined ? {} : { installments: [plan(1, 0, value)] })

type Prices = { boleto?: number; card?: number; brand?: number; preApproved?: number; sales?: number }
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

// A payment without a price sorts last, and equal prices keep the order boleto, card, sales. The
// sales price has no name to display, so it yields no option: at 90, 90 and 90 two names remain,
// and at sales 85 against card 90 none.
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

// The brand card costs 85 throughout, so 80 wins and 90 loses, and even 80 counts only for a
// customer with the status.
test.each([
  ['a cheaper offer to the customer', 'preApproved', 80, 'PREAPPROVED_CARD'],
  ['no offer to others', undefined, 80, 'APPROVED_CARD'],
  ['no dearer offer', 'preApproved', 90, 'APPROVED_CARD'],
  ['no offer without a price', 'preApproved', undefined, 'APPROVED_CARD'],
])("shows the pre-approved card's price: %s", (_case, status, preApproved, type) => {
  expect(managerOf({ brand: 85, preApproved }).getBrandCardPrice(status).type).toBe(type)
})

// The two cashbacks differ on purpose: 5 comes from the first plan, 2 from the card itself.
test("reads a card's price, discount and cashback from its one-time payment", () => {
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
  expect([manager.hasBrandCard(), new OfferManager({}).getCreditCardPrice().price]).toEqual([
    false,
    undefined,
  ])
})

// A plan with interest doesn't end the search: 4 wins although 3 costs 1.9. When every plan has
// interest, the one-time payment is the answer.
test.each([
  [[plan(1), plan(2), plan(3, 1.9), plan(4)], 4],
  [[plan(1, 1.9), plan(2, 1.9)], 1],
  [[], undefined],
])('advertises the longest plan without interest (%#)', (plans, quantity) => {
  expect(getMaxInstallmentWithoutTax(plans)?.quantity).toBe(quantity)
})

// The plan's value tells where it came from: 1 for the card, 2 for the wallet.
test.each([
  ['the card at a tie', [plan(10, 0, 1)], [plan(10, 0, 2)], 'creditCard', 1],
  ["the wallet's longer plan", [plan(10, 0, 1)], [plan(12, 0, 2)], 'creditCard', 2],
  ["the brand card's own", [plan(10, 0, 1)], [plan(12, 0, 2)], 'brandCard', 1],
  ['the wallet without a card', [], [plan(1, 0, 2)], 'creditCard', 2],
])('chooses between card and wallet: %s', (_case, installments, wallet, kind, value) => {
  const offer = { paymentOptions: { BPAY: { installments: wallet } } }
  expect(getMaxIvuInstallmentWithoutTax({ installments }, offer, kind)?.value).toBe(value)
})

// Null needs its own case, since default values in parameters stand in for undefined only.
test('reads an answer with empty fields', () => {
  const offer = { paymentOptions: { BOLETO: null, [regularCard]: { discount: null, installments: null } } }
  const manager = new OfferManager({ offer, configuration })
  expect(manager.getBoletoPrice().price).toBeUndefined()
  expect(manager.getCreditCardPrice()).toMatchObject({ installments: [] })
})
