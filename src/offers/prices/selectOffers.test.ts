/*
 * Checks the choice of offers by SKU and seller, and the lowest price, on three offers: two
 * sellers share SKU 7, and the offer of SKU 8 has no price.
 */
import type { OfferRecord } from './offerRecord'
import {
  getFromPrice,
  selectOfferBySkuAndSeller,
  selectOffersBySellerId,
  selectOffersBySkus,
} from './selectOffers'

const offerOf = (id: string, sku: string, seller: string, salesPrice?: number): OfferRecord => ({
  id,
  salesPrice,
  _links: { sku: { id: sku } },
  _embedded: { seller: { id: seller } },
})
const idsOf = (offers: readonly OfferRecord[]) => offers.map(({ id }) => id).join()
const offers = [offerOf('a', '7', '1', 20), offerOf('b', '7', '2', 10), offerOf('c', '8', '1')]

test('chooses offers by SKU and seller', () => {
  expect(selectOfferBySkuAndSeller(offers, '7', '2')?.id).toBe('b')
  expect(idsOf(selectOffersBySellerId(offers, '1'))).toBe('a,c')
  // Seller 3 offers nothing here, so the whole list comes back.
  expect(idsOf(selectOffersBySellerId(offers, '3'))).toBe('a,b,c')
  expect(idsOf(selectOffersBySkus(offers, ['8']))).toBe('c')
  // An empty list of SKUs selects nothing, whereas a missing one doesn't filter.
  expect(idsOf(selectOffersBySkus(offers, []))).toBe('')
  expect(idsOf(selectOffersBySkus(offers))).toBe('a,b,c')
})

test('finds the lowest price, past offers without one', () => {
  expect([getFromPrice(offers), getFromPrice([]), getFromPrice([offerOf('c', '8', '1')])]).toEqual([
    10,
    null,
    null,
  ])
})
