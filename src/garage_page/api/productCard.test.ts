import { brandCardSentence, instalmentSentence, type Plan } from './instalments'
import { readProductCard } from './productCard'

const plan = (quantity: number, total: number, interestRate = 0): Plan => ({
  quantity,
  value: total / quantity,
  total,
  interestRate,
})

test.each([
  [
    'names the last plan without interest',
    [plan(1, 100), plan(10, 123.4), plan(12, 150, 2)],
    '10x de R$ 12,34 sem juros',
  ],
  ['says nothing of one payment', [plan(1, 100)], ''],
  ['says nothing where all plans cost interest', [plan(12, 150, 2)], ''],
])('%s', (_case, plans, sentence) => expect(instalmentSentence(plans)).toBe(sentence))

test.each([
  ['a lower price at once', [plan(1, 90), plan(10, 100)], 'R$ 90,00 em 1x sem juros'],
  ['a lower price in instalments', [plan(1, 90), plan(5, 90)], 'R$ 90,00 em 5x sem juros'],
  ['more instalments', [plan(1, 100), plan(20, 100)], 'em até 20x de R$ 5,00 sem juros'],
  ['its points', [plan(1, 100)], 'ganhe até 300 pontos'],
  ['nothing without plans', [], ''],
])('the brand’s card offers %s', (_case, plans, sentence) =>
  expect(brandCardSentence([{ salesPrice: 100 }], [plan(10, 100)], plans)).toBe(sentence),
)

const answer = {
  product: {
    result: { id: '7', name: 'Pneu', images: [{ medium: 'm' }], rating: { average: 3, reviews: 2 } },
  },
  offer: { result: { _result: { total: 2 }, offers: [{ salesPrice: 20 }, { salesPrice: 10 }] } },
  installment: { result: [plan(2, 10)] },
  reviews: { result: { Includes: { Products: { 7: { ReviewStatistics: { AverageOverallRating: 4.5 } } } } } },
}

test.each([
  [
    'the best offer, its plans and its reviews',
    answer,
    {
      price: 10,
      offerQuantity: 2,
      installment: '2x de R$ 5,00 sem juros',
      image: 'm',
      rating: { average: 4.5, reviews: 2 },
    },
  ],
  ['a product that nobody sells', { product: answer.product, offer: {} }, { name: 'Pneu', price: undefined }],
  ['what the answer lacks', {}, { id: '7', name: undefined, rating: {} }],
  [
    'what it can read of odd values',
    {
      product: { result: { name: 2026, images: { big: 'b' }, rating: null } },
      offer: { result: { offers: [null, { salesPrice: '12.5', paymentOptions: [] }] } },
      installment: { result: {} },
      reviews: 'nenhuma',
    },
    { name: '2026', image: undefined, price: 12.5, installment: '' },
  ],
])('a card shows %s', (_case, given, card) => expect(readProductCard('7', given)).toMatchObject(card))
