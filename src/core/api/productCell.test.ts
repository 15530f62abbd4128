import { readLastOrder } from './lastOrder'
import { readProductCell } from './productCell'

test('what a product’s back end says in another way than usual is read, or missing alone', () => {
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
    attributes: [{ name: 'Tela', properties: {} }, 'x'],
    hasSuperCashback: true,
  }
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
    attributes: [{ name: 'Tela', properties: [] }],
    hasSuperCashback: true,
  })
})

test.each([
  ['productSku', ['012', { value: '12', stock: 'true' }], [{ name: 'Azul' }, null]],
  ['numReviews', [10_000, '10.000'], [{}, null]],
])('a product’s %s stays as it came where it says something', (field, sound, odd) => {
  const read = (value: unknown) => readProductCell({ [field]: value })
  for (const value of sound) expect(read(value)).toEqual({ [field]: value })
  for (const value of odd) expect(read(value)).toEqual({})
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
