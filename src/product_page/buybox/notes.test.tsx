/*
 * Checks the short texts around the buy box: the guarantee, the seller's name, cashback, store
 * pickup and garages. The tables draw a sample product under a given brand or feature switch and
 * look for the expected lines, while the cashback and pickup tests call plain functions without
 * drawing anything. The last test also fetches freight to see the page change.
 */
import { act, screen } from '@testing-library/react-native'
import type { SampleKind } from '../../../backends/catalogue/samples'
import type { PhoneOptions } from '../../../testing/phone'
import { drawSection } from '../../../testing/productSection'
import type { BrandKey } from '../../core/brand'
import { productsFromOffer } from '../freight/freightLines'
import { fetchFreight } from '../freight/fetchFreight'
import { isSuperCashback } from '../payments/isSuperCashback'
import { storeOfferWords } from '../pickup_stores/pickup/storeOfferWords'
import { BuyBox } from './BuyBox'
import { SellerDisclaimer } from './SellerDisclaimer'

const ofPartner = 'Este produto é vendido por uma loja parceira.'
const importing = 'Rapidez e segurança na hora de importar.'

// An empty list of lines means that nothing at all may be drawn, which covers the group's own
// product and the switched-off feature.
test.each<[string, SampleKind, PhoneOptions & { feature?: object }, string[]]>([
  [
    'a partner',
    'partner',
    { brand: 'teka' },
    [ofPartner, 'O Tekamar garante sua compra, do pedido à entrega.'],
  ],
  [
    'a partner abroad',
    'international',
    { brand: 'ovra' },
    [importing, ofPartner, 'A Ovrana garante sua compra, do pedido à entrega.'],
  ],
  ['the group', 'plain', {}, []],
  [
    'the group, for one brand',
    'plain',
    { brand: 'vrun' },
    ['O Vrunela garante sua compra, do pedido à entrega.'],
  ],
  ['a partner, without the switch', 'partner', { feature: { disclaimer: 'false' } }, []],
])('the guarantee for products sold by %s', async (_case, kind, setting, lines) => {
  await drawSection(kind, (id) => <SellerDisclaimer productId={id} />, setting)
  for (const line of lines) expect(screen.getByText(line)).toBeTruthy()
  // toJSON gives null when the component rendered nothing, so this checks the absence that the
  // loop can't see when lines is empty.
  expect(screen.toJSON() === null).toBe(lines.length === 0)
})

// The partner sample takes the two-line wording, where the brand delivers; the one from abroad
// takes the single line, with the note that ovra shows.
test.each<[string, SampleKind, PhoneOptions, (string | RegExp)[]]>([
  [
    'a partner that the group delivers for',
    'partner',
    {},
    [/^vendido por mundo eletro$/, 'e entregue por Pilostra'],
  ],
  [
    'a partner abroad',
    'international',
    { brand: 'ovra' },
    ['vendido e entregue por tech point', 'Produto Internacional'],
  ],
])('names the seller: %s', async (_case, kind, setting, lines) => {
  await drawSection(kind, (id) => <BuyBox productId={id} />, setting)
  for (const line of lines) expect(screen.getByText(line)).toBeTruthy()
})

test('highlights cashback from the rate or the value that editors set', () => {
  const offer = (rate: number, value: number) => ({
    id: 'a',
    paymentOptions: { BPAY: { cashback: { rate, value } } },
  })
  const config = { cashbackRate: 10, cashbackValue: 60 }
  // Reaching either limit is enough: 10 meets the rate of 10, 60 meets the value of 60, and 2 with
  // 59 misses both.
  expect([offer(10, 5), offer(2, 60), offer(2, 59)].map((one) => isSuperCashback(one, config))).toEqual([
    true,
    true,
    false,
  ])
  expect([isSuperCashback(undefined, { type: 'page-config' }), isSuperCashback(offer(50, 500))]).toEqual([
    true,
    false,
  ])
})

test('tells that the stores’ products can be picked up or delivered', () => {
  // Paying in one instalment costs 95 against a sales price of 100. The text quotes 95 when the
  // discount rate is 5 and 100 when it is 0.
  const atOnce = (rate: number) => ({ installments: [{ quantity: 1, value: 95, discount: { rate } }] })
  // Pieces may be strings, objects with a text, or empty; joining them gives the sentence as it is
  // read.
  const textOf = (rate: number, brand: BrandKey, isOnlyOffer = false) =>
    storeOfferWords(
      { id: 'a', salesPrice: 100, paymentOptions: { CARTAO_VISA: atOnce(rate) } },
      brand,
      isOnlyOffer,
    )
      .map((piece) => (piece && typeof piece !== 'string' ? piece.text : piece || ''))
      .join('')
  expect(textOf(5, 'pilo')).toBe(
    'Compre por R$ 95,00 em 1x no cartão, e Retire na loja, sem pagar frete, ou receba em casa mais rápido!',
  )
  expect(textOf(0, 'ovra')).toMatch(/^Compre por R\$ 100,00 e retire na loja,/)
  expect(textOf(0, 'ovra', true)).toBe('retire na loja sem pagar frete ou\nreceba em casa ainda hoje!')
})

test('points tyre buyers to garages once a delivery option offers them', async () => {
  const setting = { feature: { pickupAutoStore: 'true' } }
  const { id, page } = await drawSection('tyre', (productId) => <BuyBox productId={productId} />, setting)
  expect(screen.queryByText('VER OFICINAS')).toBeNull()
  const { mainOffer } = page.getState().choices.get(id)!
  // act lets the freight answer reach the store and the screen before the next check.
  await act(() => page.dispatch(fetchFreight('01310100', productsFromOffer(mainOffer!), true)))
  expect(screen.getByText('VER OFICINAS')).toBeTruthy()
})
