/*
 * Checks which query parameters the address gets, and their order.
 */
import { getMoreOffersUrl } from './offerPages'

test('builds the address of the page of further offers', () => {
  const offer = { id: 'o1', condition: 'NEW', _links: { sku: { id: '7' } } }
  expect(getMoreOffersUrl('1', offer, { opn: 'X' }, true, true, 'o1')).toBe(
    '/parceiros/1?opn=X&tab=used&offerId=o1&productSku=7',
  )
  // One flag alone adds no tab, and an omitted offerId adds no parameter.
  expect(getMoreOffersUrl('1', offer, {}, true, false)).toBe('/parceiros/1?productSku=7')
})
