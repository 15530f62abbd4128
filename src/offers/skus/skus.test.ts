/*
 * Follows SKUs from the back end's answer to the customer's choice: `formatSkus` turns their
 * differences into variations, and the other functions compare these with a selection, with offers
 * or with pictures. Three SKUs in two colours and two sizes serve most tests; the two products
 * behind them show when a choice leads to a sibling.
 */
import { capitalize } from './capitalize'
import { formatSkus } from './formatSkus'
import { chooseBestImage, getImage, groupImagesByVariations } from './pictures'
import { getDiffProductId, getSelectedSku, selectSkusByVars } from './selectSkus'
import {
  getAllVarsWithUniqueValuesAvailable,
  getDefaultCondition,
  isAllVariationsFilled,
  isSelectionUnavailable,
} from './variations'

/**
 * The types are spelt COR and size to pass through the renaming: the variations come out as Cor
 * and Tamanho, the keys used in the selections below.
 */
const sku = (id: string, Cor: string, Tamanho: string, productId?: string) => ({
  id,
  diffs: [
    { type: 'COR', value: Cor },
    { type: 'size', value: Tamanho },
  ],
  images: [{ small: `${id}-p.jpg`, large: `${id}.jpg` }],
  _embedded: { product: { id: productId } },
})
const skus = formatSkus([
  sku('1', 'Azul', 'P', '100'),
  sku('2', 'Azul', 'M', '100'),
  sku('3', 'Verde', 'P', '200'),
])
const offerOf = (skuId: string, condition = 'NEW') => ({
  id: `o${skuId}`,
  condition,
  _links: { sku: { id: skuId } },
})

/**
 * Both types end up as Cor, so they compete for one key, and the first two cases below try them in
 * either order.
 */
const fashion = { type: 'Cor Principal (Moda)', value: 'Preto' }
const blue = { type: 'Cor', value: 'Azul' }
test.each([
  ['a colour over the main colour', [fashion, blue], { Cor: 'Azul' }],
  ['a colour over a later main colour', [blue, fashion], { Cor: 'Azul' }],
  ['a main colour alone', [fashion], { Cor: 'Preto' }],
  ['types in one spelling', [{ type: 'voltagem', value: '110V' }], { Voltagem: '110V' }],
  ['nothing without differences', null, {}],
])('reads %s', (_case, diffs, variations) => {
  expect(formatSkus([{ id: '1', diffs }])).toEqual([{ id: '1', diffs: diffs ?? [], variations }])
})

// Azul alone matches SKUs 1 and 2 but selects neither, because each has two variations and only
// one is chosen. Verde in M matches nothing, so the product id passed in, 900, is kept.
test.each([
  [{ Cor: 'Azul' }, ['1', '2'], undefined, '100'],
  [{ Cor: 'Verde', Tamanho: 'P' }, ['3'], '3', '200'],
  [{ Cor: 'Verde', Tamanho: 'M' }, [], undefined, '900'],
  [{}, ['1', '2', '3'], '1', '100'],
])('with %p chosen, finds the SKUs %p', (selection, ids, selected, productId) => {
  expect(selectSkusByVars(skus, selection)).toEqual(ids)
  expect(getSelectedSku(selection, skus).id).toBe(selected)
  expect(getDiffProductId(selection, skus, '900')).toBe(productId)
})

// SKUs 1 and 2 are both Azul but differ in size, so only the colour is settled. With SKU 3 alone
// on sale both types are, and without offers no value is available.
test('chooses what comes in one value only', () => {
  const variations = { Cor: ['Azul', 'Verde'], Tamanho: ['P', 'M'] }
  expect(getAllVarsWithUniqueValuesAvailable([offerOf('1'), offerOf('2')], skus, variations)).toEqual({
    Cor: 'Azul',
  })
  expect(getAllVarsWithUniqueValuesAvailable([offerOf('3')], skus, variations)).toEqual({
    Cor: 'Verde',
    Tamanho: 'P',
  })
  expect(getAllVarsWithUniqueValuesAvailable([], skus, variations)).toEqual({})
})

test('a selection is unavailable once it is complete and has no offer', () => {
  const variations = { Cor: ['Azul'], Tamanho: ['P'] }
  expect(isAllVariationsFilled(variations, { Cor: 'Azul' })).toBe(false)
  expect(isSelectionUnavailable(false, variations, { Cor: 'Azul' })).toBe(false)
  expect(isSelectionUnavailable(false, variations, { Cor: 'Azul', Tamanho: 'P' })).toBe(true)
  expect(isSelectionUnavailable(true, variations, { Cor: 'Azul', Tamanho: 'P' })).toBe(false)
})

test('prefers new to used, and used to repackaged', () => {
  expect(getDefaultCondition([offerOf('1', 'REWRAPPED'), offerOf('2', 'USED')])).toBe('USED')
  expect(getDefaultCondition([])).toBeUndefined()
})

// For big, the first function tries big, large and extraLarge before medium, and so finds x; the
// second only goes down from big and finds m. The const assertion keeps the sizes as literal
// types, which both functions require.
test.each([
  ['big', { small: 's', medium: 'm', extraLarge: 'x' }, 'x', 'm'],
  ['large', { small: 's', medium: 'm' }, 'm', 'm'],
  ['medium', { large: 'l' }, 'l', null],
  ['small', {}, undefined, null],
] as const)('for %s of %p, takes %p or at most %p', (wanted, picture, anyWay, atMost) => {
  expect(getImage(wanted, picture)).toBe(anyWay)
  expect(chooseBestImage(wanted, picture)).toBe(atMost)
})

// SKU 0 comes first and is Azul, but has no large picture, so it is passed over and its size G
// gets no group. P belongs to SKU 1, which comes before SKU 3.
test('groups pictures by the first SKU of each value', () => {
  const plain = formatSkus([{ ...sku('0', 'Azul', 'G'), images: [{ small: 'só pequena' }] }])
  const [first, second, third] = skus.map(({ images }) => images)
  expect(groupImagesByVariations([...plain, ...skus])).toEqual({
    Azul: first,
    P: first,
    M: second,
    Verde: third,
  })
})

// Without the u flag, \w covers only ASCII letters, digits and the underscore: á stays small, and
// the x after an underscore doesn't begin a word.
test.each([
  ['são paulo', 'São Paulo'],
  ['ÁGUA DE COCO', 'água De Coco'],
  ['rio -  branco,sul', 'Rio -  Branco,Sul'],
  ['2a via_x', '2a Via_x'],
])('writes %s as %s', (text, result) => expect(capitalize(text)).toBe(result))
