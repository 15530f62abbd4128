import { groupedNumber } from './groupedNumber'

test.each([
  [0, 2, '0,00'],
  [1234.5, 2, '1.234,50'],
  [1234.5, 0, '1.235'],
  [999.999, 2, '1.000,00'],
  [1234567890, 0, '1.234.567.890'],
  [-0.5, 2, '-0,50'],
  [-1999.9, 2, '-1.999,90'],
  [Number.NaN, 2, '0,00'],
])('writes %d with %d decimals as %s', (value, decimals, text) => {
  expect(groupedNumber(value, decimals)).toBe(text)
})

test('writes other separators', () => {
  expect(groupedNumber(1234567.891, 1, ',', '.')).toBe('1,234,567.9')
})
