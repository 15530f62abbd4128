/*
 * Checks how the payment methods of an offer are summarised: which one is named the cheapest, what
 * the card summaries hold, and that null fields are accepted. Small helpers build the offers, so
 * that each case lists just its prices.
 */
import type { InstallmentPlan, OfferRecord } from '../../offers'
import { productConfigurationOf } from '../config/productConfiguration'
import { formatOfferPayments, getCardWithBestInstallment } from './offerPayments'

const configuration = productConfigurationOf('pilo')
/**
 * The offers must use the codes of this configuration, because `formatOfferPayments` looks the
 * payment options up through it.
 */
const { regularCard, brandCard } = configuration.paymentMethodsCode

/**
 * Free of interest unless a rate is given. The rate comes before the value, so a price needs both,
 * as in `plan(1, 0, 90)`.
 */
const plan = (quantity: number, interestRate = 0, value = 10): InstallmentPlan => ({
  quantity,
  interestRate,
  value,
})
/**
 * The price is given as a plan of one installment, not as the option's own `price`.
 */
const atOnce = (value?: number) => (value === undefined ? {} : { installments: [plan(1, 0, value)] })

type Prices = { boleto?: number; card?: number; brand?: number }
/**
 * BOLETO is present even when its price is undefined, which one of the cases below relies on.
 */
const offerOf = ({ boleto, card, brand }: Prices): OfferRecord => ({
  id: '1',
  paymentOptions: {
    BOLETO: { price: boleto },
    [regularCard]: atOnce(card),
    [brandCard]: atOnce(brand),
  },
})

const cardHolder = { cookies: { c_finance: 'hasCard' } }
// Without the cookie the brand's card is ignored, even at 85 against 90. With it, the card wins at
// 85 and also at a tie, as it comes first among the candidates. Against a card with a price, the
// boleto has to be strictly cheaper: 80 wins, 90 doesn't.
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
  // Shared by both cards: its 90 is below the credit card's price of 100 but equal to the brand
  // card's 90, and the expected discount types differ.
  const first = { ...plan(1, 0, 90), discount: { rate: 10 }, primeDiscount: true }
  const offer: OfferRecord = {
    id: '1',
    paymentOptions: {
      [regularCard]: { price: 100, discount: { rate: 5 }, installments: [first, plan(6)] },
      [brandCard]: { price: 90, discount: { rate: 5 }, installments: [first, plan(8)] },
      BPAY: { installments: [plan(1), plan(12)] },
    },
  }
  // The wallet's 12 installments outdo the credit card's 6, while the brand's card isn't given the
  // wallet's plans and keeps its 8.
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
  expect(getCardWithBestInstallment(brand!, creditCard!)).toBe('creditCard')

  // With cashback off, the wallet's plans no longer count and the credit card is back at 6. The
  // longer brand name is shortened for display.
  const withoutCashback = { ...configuration, feature: { cashback: 'false' }, brandName: 'Ovrana Empresas' }
  const other = formatOfferPayments(offer, withoutCashback)
  expect(other.creditCard?.maxInstallment?.quantity).toBe(6)
  expect(other.brandCard?.display).toBe('cartão Ovrana')
  expect(formatOfferPayments({}, configuration)).toEqual({})
})

// Default values replace undefined but not null, so null fields need a case of their own.
test('accepts an answer with empty fields', () => {
  const empty = { discount: null, installments: null, cashback: null }
  const offer = { paymentOptions: { BOLETO: null, [regularCard]: empty, [brandCard]: empty, BPAY: empty } }
  expect(formatOfferPayments(offer, configuration).creditCard).toMatchObject({
    installments: [],
    discount: {},
  })
})
