/*
 * Checks how the readers treat broken payment plans and technical sheets. The first test follows a
 * repaired offer through payment sorting, the advertised installment and the payment lines.
 */
import { OfferManager } from '../../offers'
import { productConfigurationOf } from '../config/productConfiguration'
import { paymentLines } from '../payments/paymentLines'
import { installmentText } from '../prices/priceTexts'
import { readOffer, readProduct } from './readProduct'

const configuration = productConfigurationOf('pilo')
/**
 * Two payments of 500 make 1000, the same as the sales price used below, so this plan costs
 * nothing extra.
 */
const twice = { quantity: 2, value: 500, total: 1000, interestRate: 0 }
const withInterest = { ...twice, interestRate: 2 }

test.each([
  ['comes without a value', { quantity: 1, discount: { rate: 10 } }, twice, '2x de R$ 500,00 s/ juros'],
  ['is no plan', null, twice, '2x de R$ 500,00 s/ juros'],
  ['is missing before one with interest', { quantity: 1, value: 0 }, withInterest, ''],
])(
  'when the single payment %s, no installment is taken for the full price',
  (_case, first, next, advertised) => {
    // The broken plan stands at position 0, where the single payment is expected. If it were just
    // dropped, the 2x plan would move there and its 500 could pass for the full price.
    const card = { installments: [first, next] }
    const offer = readOffer({ id: 'a', salesPrice: 1000, paymentOptions: { CARTAO_VISA: card } })
    const [cheapest] = new OfferManager({ offer, configuration }).sortPaymentsByPrice()
    expect(cheapest).toMatchObject({ type: 'SALES', price: 1000 })
    expect(installmentText(offer, configuration)).toBe(advertised)
    const withCards = { ...configuration, feature: { ...configuration.feature, cashback: 'false' } }
    expect(paymentLines({ offer, configuration: withCards }).card).toBeUndefined()
  },
)

test('invalid payment plans are dropped, and an invalid technical sheet is empty', () => {
  // No entry has a value, so the list ends up empty and gets no placeholder in front.
  const option = { installments: [{ quantity: 1 }, null, { quantity: 2 }] }
  expect(readOffer({ paymentOptions: { BPAY: option } }).paymentOptions?.BPAY?.installments).toEqual([])
  const sheet = { properties: [{ name: 'Peso', value: 2 }] }
  expect(readProduct({ attributes: [null, sheet] }).attributes).toEqual([
    {},
    { properties: [{ name: 'Peso', value: '2' }] },
  ])
})
