/*
 * Checks which look a published navigation gets, case by case, from the number and kind of its
 * items or from its view type. Each expected value is a short text, so that one table covers looks
 * with and without columns.
 */
import { navigationLook } from './navigationLook'

const items = (count: number, more = {}) =>
  Array.from({ length: count }, (_item, index) => ({ _id: `i${index}`, ...more }))
/**
 * A lone container, the shape for which the number of items decides.
 */
const container = (count: number, type = 'zemba-navigation') => ({
  children: [{ type, children: items(count) }],
})
/**
 * With a view type set, these are direct children and not wrapped in a container.
 */
const products = items(2, { productId: '1', type: 'zemba-product' })

test.each([
  ['an empty container', container(0), 'banner'],
  ['five items', container(5), 'carousel'],
  ['five products', { children: [{ children: items(5, { type: 'zemba-product' }) }] }, 'products'],
  ['four products', { children: [{ children: items(4, { type: 'zemba-product' }) }] }, 'offers'],
  ['six items', container(6), 'grid of 3'],
  ['four items', container(4), 'grid of 2'],
  ['a container of another type', container(4, 'zemba-content'), undefined],
  ['a slideshow', { viewType: 'FullSlideShow', children: items(2) }, 'gallery'],
  ['two items with a view', { viewType: 'grid', children: items(2) }, 'grid of 1'],
  ['four items with a view', { viewType: 'grid', children: items(4) }, 'grid of 2'],
  ['products', { viewType: 'grid', children: products }, 'offers'],
  ['items without a view', { children: items(2) }, undefined],
])('draws %s', (_case, component, expected) => {
  // The number of columns is folded into the text, as in "grid of 3", because only a grid has one.
  const look = navigationLook(component)
  expect(look?.look === 'grid' ? `grid of ${look.columns}` : look?.look).toBe(expected)
})
