/*
 * Checks the grouping, rounding and sign of written amounts, and that missing ones pass through
 * unchanged.
 */
import { toMoney } from './toMoney'

// 1.005 is stored as slightly less than that, so it rounds down, while 0.125 is exact and rounds
// up.
test.each([
  [0, 'R$ 0,00'],
  [0.5, 'R$ 0,50'],
  [1234567.891, 'R$ 1.234.567,89'],
  [999.999, 'R$ 1.000,00'],
  [0.125, 'R$ 0,13'],
  [1.005, 'R$ 1,00'],
  [-1234.5, 'R$ -1.234,50'],
  [-0.001, 'R$ -0,00'],
  [undefined, undefined],
  [null, null],
])('%p is written %p', (amount, text) => {
  expect(toMoney(amount)).toBe(text)
})
