/*
 * Checks which price the price box picks, how discounts and instalments are worded, and when a
 * partner's visitor sees promotional prices. The cases share one SKU with three variations and
 * three offers at 100, 120 and 90, so the price in a result tells which offer was picked.
 */
import { formatSkus, type OfferRecord } from '../../offers'
import { productConfigurationOf } from '../config/productConfiguration'
import { choosePrice } from './choosePrice'
import { cheapestWays, discountText, installmentText } from './priceTexts'
import { promotionalPrices } from './promotionalPrices'

const configuration = productConfigurationOf('pilo')
const offer: OfferRecord = { id: 'a', salesPrice: 100 }
const dearer: OfferRecord = { id: 'b', salesPrice: 120 }
const ofStores: OfferRecord = { id: 'c', salesPrice: 90 }
const skus = formatSkus([
  {
    id: '1',
    diffs: [
      { type: 'Cor', value: 'Azul' },
      { type: 'Tamanho', value: 'M' },
      { type: 'Voltagem', value: '110V' },
    ],
  },
])
const whole = { Cor: 'Azul', Tamanho: 'M', Voltagem: '110V' }

// Each row gives the sale's own fields, the chosen variations and the expected result. Two choices
// of three still match the SKU in part, so they give the lowest price, while size G matches none
// and gives 'unavailable'.
test.each([
  ['the offer', { offer, pickUpStoreOffer: ofStores }, whole, { offer }],
  [
    'the stores’ offer where nobody else sells the SKU',
    { pickUpStoreOffer: ofStores },
    whole,
    { offer: ofStores, isStoreOffer: true },
  ],
  [
    'the only offer of the stores where nobody else sells the product',
    { offers: [], pickUpStoreOffer: ofStores },
    {},
    { offer: ofStores, isStoreOffer: true },
  ],
  ['nothing where nobody sells the SKU', {}, whole, null],
  ['that there is no such combination', {}, { Cor: 'Azul', Tamanho: 'G' }, 'unavailable'],
  ['the lowest price while a choice is open', { pickUpStoreOffer: ofStores }, { Cor: 'Azul' }, { from: 100 }],
  ['the same after two choices of three', {}, { Cor: 'Azul', Tamanho: 'M' }, { from: 100 }],
  ['nothing without offers', { offers: [] }, {}, null],
])('the price box shows %s', (_case, sale, selectedVars, shown) => {
  // The dearer offer comes first, so 100 proves that the lowest price is sought rather than the
  // first one taken. The row's fields are spread last, so that `offers: []` can replace this list.
  const all = { offers: [dearer, offer], skus, selectedVars }
  expect(choosePrice({ ...all, ...sale })).toEqual(shown)
})

// The rate is named from 5 upwards: 4 gives the vague wording, and 12.5 is rounded to 13.
test.each([
  [undefined, ''],
  [0, ''],
  [4, ' (baixou)'],
  [5, ' (5% de desconto)'],
  [12.5, ' (13% de desconto)'],
])('a discount of %s reads "%s"', (rate, text) => expect(discountText(rate)).toBe(text))

test('advertises the longest interest-free plan', () => {
  const plan = (quantity: number, value: number, interestRate = 0) => ({ quantity, value, interestRate })
  // Twelve instalments would be longer but carry interest of 1.99, so the ten at 59.9 win.
  const installments = [plan(1, 599), plan(10, 59.9), plan(12, 56, 1.99)]
  const paid = (CARTAO_VISA?: object) =>
    installmentText({ id: 'a', paymentOptions: { CARTAO_VISA } }, configuration)
  expect(paid({ installments })).toBe('10x de R$ 59,90 s/ juros')
  // A card without data and a card whose instalments are null both give an empty text.
  expect([paid(), paid({ installments: null })]).toEqual(['', ''])
})

describe('a partner’s visitors', () => {
  const atOnce = (value: number, rate: number) => [{ quantity: 1, value, discount: { rate } }]
  const paymentOptions = {
    BOLETO: { price: 90, discount: { rate: 10 } },
    CARTAO_VISA: { installments: atOnce(90, 10) },
  }
  const reduced = { ...offer, paymentOptions }
  test('see the price of the cheapest payment method, if it has a discount', () => {
    const prices = promotionalPrices(reduced, { hl: '1' }, configuration)
    // Both discounted methods cost 90 and come before the undiscounted 100, which equals the
    // offer's salesPrice.
    expect(prices?.map(({ price }) => price)).toEqual([90, 90, 100])
    expect(cheapestWays(prices ?? [])).toBe('no boleto ou em 1x no cartão')
    // Both conditions are needed: here the query fits but the offer has no discount, and in the
    // next check the discount is there but the query is empty.
    expect(promotionalPrices(offer, { hl: '1' }, configuration)).toBeUndefined()
    expect(promotionalPrices(reduced, {}, configuration)).toBeUndefined()
  })
})
