import { readNumber, readRecords, readText, readTexts } from './readAnswer'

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

test('a record that can’t be read falls away alone', () => {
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
  expect(readRecords(given, read)).toEqual(['TV', '4'])
  expect([readRecords({ 0: { sku: 1 } }), readRecords(undefined), readTexts([1, 'a', {}])]).toEqual([
    [],
    [],
    ['1', 'a'],
  ])
})
