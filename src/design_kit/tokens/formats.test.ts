/*
 * Pins how amounts and days are written. An empty value is sorted out before it is turned into a
 * number, so '' gives nothing, while '12,50', which Number cannot read, comes out as zero money.
 */
import { formatDate, formatFloat, formatInt, formatMoney } from './formats'

test.each([
  [1999.9, 'R$ 1.999,90'],
  [-9.99, 'R$ -9,99'],
  ['1000', 'R$ 1.000,00'],
  ['12,50', 'R$ 0,00'],
  [0, ''],
  ['', ''],
  [undefined, ''],
])('money of %p is %p', (value, text) => expect(formatMoney(value)).toBe(text))

test('a number without a value gives nothing, a small one its zero', () => {
  expect([formatFloat(0), formatInt(null), formatInt(0.4), formatInt(1234567)]).toEqual([
    null,
    null,
    '0',
    '1.234.567',
  ])
})

// Date reads a bare '2026-12-17' as midnight UTC, still the 16th west of Greenwich, so the text
// must be taken as a local day.
test.each([
  ['a time', new Date(2026, 11, 17, 23, 59).getTime()],
  ['a date without a time', '2026-12-17'],
])('the day of %s is the local one', (_case, value) => expect(formatDate(value)).toBe('17/12/2026'))

// 'abc' is a value and is written as 0,00; NaN is falsy and counts as missing.
test.each([
  [1234.5, 'R$ 1.234,50', '1.234,50', '1.235'],
  [-5, 'R$ -5,00', '-5,00', '-5'],
  ['1234567.891', 'R$ 1.234.567,89', '1.234.567,89', '1.234.568'],
  ['abc', 'R$ 0,00', '0,00', '0'],
  [0, '', null, null],
  ['', '', null, null],
  [undefined, '', null, null],
  [Number.NaN, '', null, null],
])('writes %j as "%s", %s and %s', (value, money, float, int) => {
  expect([formatMoney(value), formatFloat(value), formatInt(value)]).toEqual([money, float, int])
})
