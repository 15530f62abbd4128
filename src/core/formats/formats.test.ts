import { BrandManager } from '../brand'
import {
  allItemsAreProduct,
  changeAll,
  formatDepartmentTitleForLink,
  formatMoney,
  formatNumber,
  formatProductPriceNumber,
  getImageURL,
  getNestedItems,
  getSelectedImageURL,
  getTextStyled,
  isValidEmail,
  lightenDarkenColor,
  moneyInCentsFormat,
  priceToValueString,
  productIdsAndNamesInCSVFormat,
  productIdsInCSVFormat,
  removeAccentsFromString,
  removeEmptyAttributes,
  stringsInCSVFormat,
} from '.'

test('writes money and counts', () => {
  expect(formatMoney()).toBe('0,00')
  expect(formatMoney(1000000)).toBe('1.000.000,00')
  expect(formatMoney(12.5, 'abc')).toBe('12,50')
  expect(formatMoney('100', 1, ' ', '.')).toBe('100.0')
  expect(formatNumber(1234567)).toBe('1.234.567')
  expect(formatNumber(0)).toBe('')
})

test.each([
  ['R$ 89,90', '8990', 89.9],
  ['R$ 1.234.567,89', '123456789', 1234567.89],
  ['R$ 10', '1000', 10],
  ['R$ 10,5', '1050', 10.5],
])('reads the price %s', (price, cents, value) => {
  expect(moneyInCentsFormat(price)).toBe(cents)
  expect(formatProductPriceNumber({ price })).toBe(value)
  expect(priceToValueString(price)).toBe(String(value))
})

test('reads a missing price as 0, and leaves a text without an amount', () => {
  expect(formatProductPriceNumber({})).toBe(0)
  expect(formatProductPriceNumber(undefined)).toBe(0)
  expect(priceToValueString('Indisponível')).toBe('Indisponível')
  expect(priceToValueString(89.9)).toBe('89.9')
})

test('takes accents off the Latin letters', () => {
  expect(removeAccentsFromString('àãåæ ÇÑ éêï õö úü ÿø×')).toBe('aaaa CN eei oo uu ÿø×')
  expect(formatDepartmentTitleForLink({ title: 'Eletro  Portáteis' })).toBe('eletro--portateis')
  expect(changeAll(/A/i, 'banana', 'o')).toBe('bonono')
})

test.each([
  ['#000000', 10, '#0a0a0a'],
  ['#fafafa', 10, '#ffffff'],
  ['336699', -51, '003366'],
])('shades %s by %d to %s', (color, amount, shaded) => {
  expect(lightenDarkenColor(color, amount)).toBe(shaded)
})

test.each([
  ['ana.souza@casa.com.br', true],
  ['a-b_c@d-e.fg', true],
  ['ana@casa', false],
  ['ana@casa.info', false],
  ['ana+1@casa.com', false],
  ['ana..souza@casa.com', false],
  ['', false],
  [`${'a'.repeat(50000)}@${'a.'.repeat(25000)}!`, false],
])('tells whether an e-mail address is one (%#)', (text, result) => expect(isValidEmail(text)).toBe(result))

test("writes a label in the brand's case", () => {
  BrandManager.init('pilo')
  expect(getTextStyled('loja Nova')).toBe('Loja Nova')
  BrandManager.init('ovra')
  expect(getTextStyled('Loja')).toBe('loja')
})

test('picks the first picture that is there', () => {
  const item = { small: '', medium: null, big: 'b.png', large: 'l.png' }
  expect([getSelectedImageURL(item), getImageURL(item)]).toEqual(['big', 'b.png'])
  expect([getSelectedImageURL({}), getImageURL(null)]).toEqual([null, null])
})

test('unwraps nested items and leaves plain ones', () => {
  const wrapper = (title: string, more = {}) => ({
    title,
    ...more,
    children: [{ title: 'x', type: 'zemba-image' }],
  })
  const nested = [wrapper('A'), wrapper('B', { titleBanner: 'b' }), { title: 'C' }]
  expect(getNestedItems({ component: { children: nested } })).toEqual([
    { title: 'A', type: 'zemba-image' },
    { title: 'B', titleBanner: 'b', type: 'zemba-image' },
  ])
  const plain = [{ title: 'D' }, wrapper('A')]
  expect(getNestedItems({ component: { children: plain } })).toBe(plain)
  expect(getNestedItems({ component: { children: [] } })).toBeNull()
})

test('knows a list of products', () => {
  expect(allItemsAreProduct([{ type: 'zemba-product' }, { type: 'zemba-image' }])).toBe(false)
  expect(allItemsAreProduct([{ type: 'zemba-product' }])).toBe(true)
  expect(allItemsAreProduct([])).toBe(false)
})

test('joins only what is there', () => {
  expect(stringsInCSVFormat([undefined, 'a', '', 'b'])).toBe('a,b')
  expect(productIdsInCSVFormat([null, '1', { prodId: '2' }, { productId: '3' }])).toBe('1,2,3')
  const products = [{ prodId: '1', name: 'TV' }, { prodId: '2', name: 'Som' }, '3']
  expect(productIdsAndNamesInCSVFormat(products)).toBe('1;TV,2;Som,3')
  expect(productIdsAndNamesInCSVFormat(products, 1)).toBe('1;TV')
  expect(removeEmptyAttributes({ a: 0, b: '', c: null, d: [], e: {}, f: false })).toEqual({ a: 0, f: false })
})
