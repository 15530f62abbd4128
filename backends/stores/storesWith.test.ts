import { sampleProducts } from '../catalogue/samples'
import { World } from '../world'
import { storesWith } from './storesWith'

const paulista = { latitude: '-23.5614', longitude: '-46.6559' }
const recife = { latitude: '-8.0631', longitude: '-34.8711' }
const watch = `${sampleProducts.colours}00`
const tyre = `${sampleProducts.tyre}00`

test.each([
  ['a product near the stores', { sku: watch, ...paulista }, true],
  ['the same far away', { sku: watch, ...recife }, false],
  ['an unknown product', { sku: '1', ...paulista }, false],
  ['a tyre at a workshop', { sku: tyre, ...paulista, type: 'AUTOSTORE' }, true],
  ['a watch at a workshop', { sku: watch, ...paulista, type: 'AUTOSTORE' }, false],
])('%s: %s', (_case, question, isFound) => {
  const found = storesWith(question, new World('test'))
  expect(found.length > 0).toBe(isFound)
  expect(found.map(({ distance }) => distance)).toEqual(
    found.map(({ distance }) => distance).toSorted((one, other) => one - other),
  )
})
