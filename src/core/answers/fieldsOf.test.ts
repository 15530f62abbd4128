import { fieldsOf, listOf } from './fieldsOf'
import { readNumber, readText } from './readAnswer'

type Product = { name?: string; price?: number; shop?: { name?: string } }
const readProducts = listOf(
  fieldsOf<Product>({
    name: readText,
    price: readNumber,
    shop: fieldsOf<{ name?: string }>({ name: readText }),
  }),
)

test.each([
  ['what stands in a record, in its own types', [{ name: 7, price: '9.5' }], [{ name: '7', price: 9.5 }]],
  [
    'without what can’t be read, or isn’t known',
    [{ name: 'TV', price: {}, shop: 'x', id: 1 }],
    [{ name: 'TV' }],
  ],
  ['without records of which nothing is left', [{ name: {} }, null, 5, { name: 'TV' }], [{ name: 'TV' }]],
  ['no list', { 0: { name: 'TV' } }, undefined],
])('reads %s', (_case, given, expected) => expect(readProducts(given)).toStrictEqual(expected))
