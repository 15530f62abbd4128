/*
 * Checks the words of the link to further offers for different mixes of new, used and other-SKU
 * offers.
 */
import type { OfferRecord } from '../../offers'
import { moreOffers } from './moreOffers'

/**
 * The id joins condition, SKU and price, as in NEW120, so these offers all differ.
 */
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
const [used, otherUsed, usedOfOtherSku] = [
  offerOf('USED', '1', 5),
  offerOf('USED', '1', 6),
  offerOf('USED', '2', 4),
]

// In the first case the price is 15 and not 10, because the offer at 10 belongs to SKU 2.
test.each([
  ['several new ones', [first, second, ofOtherSku], 'Mais opções deste produto a partir de R$ 15,00'],
  [
    'new and used ones',
    [first, second, used],
    'Mais opções deste produto, novos a partir de R$ 15,00 e usados',
  ],
  ['one new, the other used', [first, used], 'confira aqui esse produto usado'],
  ['one new, with a used one of another SKU', [first, usedOfOtherSku], undefined],
  ['the only new one', [first, ofOtherSku], undefined],
  ['the only used one', [used, ofOtherSku], undefined],
  ['used ones alone', [used, otherUsed], 'confira aqui esse produto usado'],
])('the link’s text for %s', (_case, offers, text) => {
  // The first offer of each case acts as the one in the buy box, so its SKU, 1, decides which
  // others count.
  const sale = { offer: offers[0], offers }
  const words = moreOffers({ ...sale, brand: 'pilo' })?.words
  expect(words?.map((piece) => (piece && typeof piece !== 'string' ? piece.text : piece)).join('')).toBe(text)
  expect(moreOffers({ ...sale, brand: 'vrun' })).toBeUndefined()
})
