/*
 * Checks that products and last orders of an odd shape can still be read: a field is converted
 * where it can be and otherwise dropped or emptied, without touching its neighbours. The cases
 * feed raw values to readProductCell and readLastOrder and compare the whole results.
 */
import { readLastOrder } from './lastOrder'
import { readProductCell } from './productCell'

test('product fields of an unusual type are converted, or left out one by one', () => {
  const odd = {
    prodId: 1291000,
    productSku: 12910001,
    name: { text: 'TV' },
    price: 10,
    stock: true,
    rating: '4.5',
    conditions: { 0: 'USED' },
    images: ['a.png', {}],
    sku: { diff: { cor: 'Azul' } },
    priceHeadline: 'de R$ 20,00',
    stamps: { freeshipping: 0 },
    attributes: [{ name: 'Tela', properties: {} }, 'x'],
    hasSuperCashback: true,
  }
  // `name` is missing here because its record reads as undefined, which toEqual treats like an
  // absent field; the empty lists and records take the place of values of the wrong shape.
  expect(readProductCell(odd)).toEqual({
    prodId: '1291000',
    productSku: '12910001',
    price: '10',
    stock: 'true',
    rating: 4.5,
    conditions: [],
    images: ['a.png'],
    sku: {},
    priceHeadline: {},
    stamps: { freeshipping: false },
    attributes: [{ name: 'Tela', properties: [] }],
    hasSuperCashback: true,
  })
})

// A count of reviews that comes as text stays as it is: "10.000" must not become the number 10.
test.each([
  ['productSku', '012', '012'],
  ['productSku', { value: 12, stock: 'true' }, '12'],
  ['productSku', { name: 'Azul' }, undefined],
  ['productSku', null, undefined],
  ['numReviews', 10_000, 10_000],
  ['numReviews', '10.000', '10.000'],
  ['numReviews', {}, undefined],
  ['numReviews', null, undefined],
])('a product’s %s that comes as %j is %j', (field, given, read) => {
  expect(readProductCell({ [field]: given })).toEqual({ [field]: read })
})

test.each([
  ['deliveries', { deliveries: {} }, { deliveries: [] }],
  ['orderLines', { deliveries: [{ orderLines: { 0: {} } }] }, { deliveries: [{ orderLines: [] }] }],
  ['a date', { deliveries: [{ sentDate: 20261224 }] }, { deliveries: [{ sentDate: '20261224' }] }],
  [
    'images',
    { deliveries: [{ orderLines: [{ images: {} }] }] },
    { deliveries: [{ orderLines: [{ images: [] }] }] },
  ],
])('a last order with odd %s can be drawn', (_case, given, read) =>
  expect(readLastOrder(given)).toEqual(read),
)
