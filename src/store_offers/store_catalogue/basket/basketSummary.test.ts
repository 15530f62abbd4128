import type { CartLine } from '../state/records'
import { basketSummary, summaryTexts } from './basketSummary'

const line = (quantity: number, price: number, sellerStoreId = '501') =>
  ({ id: '', quantity, product: { sku: '', price, sellerStoreId } }) as CartLine
const textsOf = (lines: CartLine[], minimumValue?: number, hasMinimum = true) =>
  summaryTexts(basketSummary({ id: 'c1', lines, storeProperties: { minimumValue } }, '501', hasMinimum))

test('tells what is missing to the minimum', () => {
  expect(textsOf([line(2, 10), line(1, 10), line(1, 99, '502')], 50)).toEqual({
    numberOfProducts: 3,
    totalPrice: 'R$ 30,00',
    progress: 0.6,
    progressText: 'pedido mínimo: R$ 50,00',
    progressAmmountMissing: 'faltam R$ 20,00',
  })
})

test.each([
  ['exactly', [line(1, 50)], 50],
  ['exactly, in cents that a computer adds up to less', [line(6, 2.07), line(1, 17.58)], 30],
])('the minimum is reached: %s', (_case, lines, minimum) => {
  const { progress, progressText, progressAmmountMissing } = textsOf(lines, minimum)
  expect([progress, progressText, progressAmmountMissing]).toEqual([1, 'valor mínimo atingido :)', ''])
})

test.each([
  ['a cart of several stores', 0, true],
  ['a cart that tells none', undefined, true],
  ["a partner's store", 50, false],
])('%s has no minimum', (_case, minimum, hasMinimum) => {
  expect(textsOf([line(1, 10)], minimum, hasMinimum)).not.toHaveProperty('progress')
})
