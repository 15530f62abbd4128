import type { Store } from '../../store/entities/storeRecord'
import { countText } from '../../shared/countText'
import { storeOfferSummary } from '../storeOfferSummary'
import { deliveryText, pickupText } from './storeTexts'

const thursday = new Date(2026, 11, 17, 23, 30)
const schedules = {
  thursday: { start: '10', end: '22' },
  friday: { start: '9', end: '21' },
}
const today: Store = { canPickUpInStore: true, deliveryDaysPNLH: 0, open: true, schedules }

test.each<[string, Store, string | undefined]>([
  ['today, while it is open', today, 'retire hoje · até 22h'],
  ['today, before it opens', { ...today, open: false }, 'retire hoje · das 10h às 22h'],
  ['tomorrow', { ...today, deliveryDaysPNLH: 1 }, 'retire amanhã · das 9h às 21h'],
  [
    'during its hours of pick-up',
    { ...today, deliveryDay: { thursday: { start: '12', end: '18' } } },
    'retire hoje · até 18h',
  ],
  [
    'on a booked day',
    { canPickUpInStoreScheduled: true, deliveryDaysPNLA: 3, schedules },
    'retire em 3 dias',
  ],
  ['today, without its closing time', { ...today, schedules: { thursday: { start: '10' } } }, 'retire hoje'],
  ['never', { schedules, open: true }, undefined],
])('the text for pickup %s', (_case, store, text) => {
  const pickup = pickupText(store, thursday)
  expect(pickup && pickup.text + pickup.hours).toBe(text)
})

test('tells when a delivery arrives, and how many stores there are', () => {
  const arrivals = [0, 1, 15, null].map(
    (deliveryDaysSFS) => deliveryText({ deliveryDaysSFS }, thursday)?.text,
  )
  expect(arrivals).toEqual(['receba hoje', 'receba amanhã', 'receba no dia 01/01', undefined])
  expect([countText(1), countText(2)]).toEqual(['1 loja encontrada:', '2 lojas encontradas:'])
})

test('summarises the price in stores', () => {
  const cashback = { rate: 2, value: 5.98 }
  const plans = [1, 10].map((quantity) => ({ quantity, value: 299 / quantity, interestRate: 0 }))
  const summaryOf = (CARTAO_VISA: object) =>
    storeOfferSummary({ id: 'a', salesPrice: 299, paymentOptions: { CARTAO_VISA } })
  expect(summaryOf({ installments: plans, cashback })).toEqual({
    price: 'R$ 299,00',
    plan: 'no cartão de crédito em até 10x de R$ 29,90 s/ juros com Ivu',
    cashback,
  })
  const reduced = { quantity: 1, value: 284.05, discount: { rate: 5 }, cashback: { rate: 0 } }
  expect(summaryOf({ installments: [reduced, ...plans], cashback })).toEqual({
    price: 'R$ 284,05',
    plan: 'em 1x no cartão de crédito',
  })
  expect(summaryOf({ installments: plans.slice(0, 1) })).toEqual({ price: 'R$ 299,00' })
})
