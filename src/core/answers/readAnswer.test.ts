/*
 * Checks the readers that turn unchecked data into typed values, from single texts and numbers up
 * to lists of records. Each reader answers undefined, an empty record or an empty list instead of
 * throwing. The tests build on each other: the plain readers come first, then lists of records,
 * then field readers nested in a list.
 */
import { fieldsOf, listOf, readNumber, readRecords, readText, readTexts, recordOf } from '.'

// Blank text is no number because the trim leaves nothing to convert; Number(' ') alone would give
// 0.
test.each([
  ['2026', '2026', 2026],
  [2026, '2026', 2026],
  ['1,5', '1,5', undefined],
  [' ', ' ', undefined],
  [Number.NaN, undefined, undefined],
  [true, undefined, undefined],
  [null, undefined, undefined],
  [{ text: 'TV' }, undefined, undefined],
  [['TV'], undefined, undefined],
])('%j is the text %j and the number %j', (value, text, number) => {
  expect([readText(value), readNumber(value)]).toEqual([text, number])
})

test('only records that can’t be read are skipped', () => {
  const read = ({ sku, name }: { sku?: unknown; name?: unknown }) => {
    if (!sku) throw new Error('sem sku')
    return readText(name)
  }
  const given = [
    { sku: 1, name: 'TV' },
    null,
    { name: 'Sofá' },
    ['Mesa'],
    { sku: 2, name: {} },
    { sku: 3, name: 4 },
  ]
  // Sku 1 gives 'TV' and sku 3 turns 4 into '4'. The record without a sku throws and sku 2 reads
  // as undefined, so both are dropped.
  expect(readRecords(given, read)).toEqual(['TV', '4'])
  expect([readRecords({ 0: { sku: 1 } }), readRecords(undefined), readTexts([1, 'a', {}])]).toEqual([
    [],
    [],
    ['1', 'a'],
  ])
})

test('each field is read by itself, and a record without its needed field is skipped', () => {
  const price = { from: readNumber, to: readNumber }
  const read = listOf<{ sku?: string; price?: object; optional?: object }>(
    { sku: readText, price: fieldsOf(price), optional: recordOf<{ to?: number }>({ to: readNumber }) },
    'sku',
  )
  const given = [
    { sku: 1, price: { from: [], to: '2' }, optional: 3, other: true },
    { sku: 2, price: 3 },
    { sku: {}, price: {} },
    {},
  ]
  // `price: 3` becomes {} through fieldsOf, while `optional: 3` disappears because recordOf gives
  // undefined.
  expect(read(given)).toEqual([
    { sku: '1', price: { to: 2 }, other: true },
    { sku: '2', price: {} },
  ])
  expect(read({ sku: 1 })).toEqual([])
})

test('the compiler refuses a reader of another type than its field', () => {
  // @ts-expect-error -- a text is no amount
  expect(fieldsOf<{ amount: number }>({ amount: readText })({ amount: 1 })).toEqual({ amount: '1' })
})
