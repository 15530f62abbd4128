import type { OfferRecord } from '../../../../offers'
import { moreOffers } from './moreOffers'

const offerOf = (condition: string, sku: string, salesPrice: number): OfferRecord => ({
  id: `${condition}${sku}${salesPrice}`,
  condition,
  salesPrice,
  _links: { sku: { id: sku } },
})
const [first, second, ofOtherSku] = [
  offerOf('NEW', '1', 20),
  offerOf('NEW', '1', 15),
  offerOf('NEW', '2', 10),
]
const [used, otherUsed] = [offerOf('USED', '2', 5), offerOf('USED', '1', 6)]

test.each([
  ['several new ones', [first, second, ofOtherSku], false, 'Mais opções deste produto a partir de R$ 15,00'],
  [
    'new and used ones',
    [first, second, used],
    true,
    'Mais opções deste produto, novos a partir de R$ 15,00 e usados',
  ],
  ['one new, the others used', [first, used], true, 'confira aqui esse produto usado'],
  ['the only new one', [first, ofOtherSku], false, undefined],
  ['the only used one', [used], true, undefined],
  ['used ones alone', [used, otherUsed], true, 'confira aqui esse produto usado'],
])('tells of %s', (_case, offers, hasUsed, text) => {
  const sale = { offer: offers[0], offers, hasUsed }
  const words = moreOffers({ ...sale, brand: 'pilo' })?.words
  expect(words?.map((piece) => (piece && typeof piece !== 'string' ? piece.text : piece)).join('')).toBe(text)
  expect(moreOffers({ ...sale, brand: 'vrun' })).toBeUndefined()
})
