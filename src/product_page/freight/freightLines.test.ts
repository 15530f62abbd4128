/*
 * Checks which lines an offer and its bundle product contribute to a quote, and which key those
 * lines give.
 */
import { PLACEMENT_TYPE_VIP } from '../product/bundle'
import { getExtraProduct, getFreightProducts, mountCartFreightId, mountFreightId } from './freightLines'

/**
 * This offer has its ids nested and its price in `salesPrice`, while `stand` has flat ids and
 * `price`. Both have to give lines of the same form.
 */
const tv = {
  id: 'o1',
  salesPrice: 1999.9,
  condition: 'NEW',
  _links: { sku: { id: '2' } },
  _embedded: { seller: { id: '10' } },
}
const stand = { id: 'o2', skuId: '1', sellerId: '20', price: 89.9, condition: 'NEW' }
const tvLine = { sku: '2', sellerId: '10', salesPrice: 1999.9, condition: 'NEW' }
const standLine = { sku: '1', sellerId: '20', salesPrice: 89.9, condition: 'NEW' }

test.each([
  ['an offer alone', tv, undefined, [tvLine]],
  ['an offer and a bundle product', tv, stand, [tvLine, standLine]],
  ['nothing without an offer', {}, stand, []],
])('quotes %s', (_case, offer, extra, lines) => {
  expect(getFreightProducts(offer, extra)).toEqual(lines)
})

test('includes the bundle product only once it is selected', () => {
  expect(getExtraProduct({ [PLACEMENT_TYPE_VIP]: [stand] }, stand)).toBe(stand)
  expect(getExtraProduct({ [PLACEMENT_TYPE_VIP]: [] }, stand)).toEqual({})
  expect(getExtraProduct(undefined, stand)).toEqual({})
})

// Each line becomes one text before sorting, so "1#20#NEW" precedes "2#10#NEW" in either order.
// The chosen store adds nothing, and a cart line without a store gets `ownSellerId`.
test('the key of a quote doesn’t depend on the order of its lines', () => {
  expect(mountFreightId([tvLine, standLine])).toBe('1#20#NEW#2#10#NEW')
  expect(mountFreightId([standLine, { ...tvLine, sellerStoreId: '501' }])).toBe('1#20#NEW#2#10#NEW')
  expect(mountCartFreightId([{ productSku: '7', condition: 'USED' }])).toBe('7#41820937000152#USED')
})
