/*
 * Checks the rules that sort products by category, launch date, place of sale and gift tags. The
 * configuration is a real one with small category and tag lists laid over it, so the expected
 * results depend on the ids written here.
 */
import { formatSkus } from '../../offers'
import { productConfigurationOf } from '../config/productConfiguration'
import { getGiftTags, isGift } from '../pickup_stores/guides/gifts'
import { getLaunchingAt, isExclusiveProduct, isPreSale } from '../store/choice/availability'
import { isBooks, isResearcher, isVertical } from './categories'

/**
 * Category 8 is both a book category and excluded from outside offers, while 7 is a book category
 * without that exclusion.
 */
const configuration = {
  ...productConfigurationOf('pilo'),
  squads: { books: { default: { ids: ['7', '8'] }, comics: { ids: ['9'] } } },
  categoriesBlacklist: ['8'],
  gift: { tags: ['natal', 'maes'] },
}

test.each([
  ['one of its categories', ['1', '7'], 'default', true],
  ['another category', ['1'], 'default', false],
  ['a category of another variant', ['7'], 'comics', false],
  ['its variant’s category', ['9'], 'comics', true],
  ['a variant that is not configured', ['7'], 'ebooks', false],
])('whether a product in %s belongs to a vertical: %#', (_case, ids, variant, expected) => {
  // One matching category is enough. A variant without configuration, such as 'ebooks', doesn't
  // fall back to 'default', so category 7 fails there.
  const breadcrumb = ids.map((id) => ({ id }))
  expect(isBooks(configuration, breadcrumb, variant)).toBe(expected)
  // A squad missing from the configuration has no ids, which gives false rather than an error.
  expect(isVertical('toys')(configuration, breadcrumb, variant)).toBe(false)
})

test.each([
  ['a partner’s visitor', 'BUSCAPE', '7', true],
  ['a partner’s visitor in an excluded category', 'BUSCAPE', '8', false],
  ['a visitor of an unknown partner', 'OUTRO', '7', false],
  ['a visitor on the shop’s own way', undefined, '7', false],
])('whether %s may see outside offers: %#', (_case, opn, id, expected) => {
  expect(isResearcher(configuration, { query: { opn } }, [{ id }])).toBe(expected)
})

test('recognises presales, and products sold only in stores', () => {
  // The clock is fixed so that January 2027 stays in the future whenever the test runs.
  jest.useFakeTimers({ now: new Date('2026-12-17T20:30:00-03:00') })
  const skus = formatSkus([{ id: '1', launchingAt: '2027-01-15T00:00:00Z' }, { id: '2' }])
  const launchOf = (id: string) => getLaunchingAt({ _links: { sku: { id } } }, skus)
  // SKU 1 launches after the fixed time; SKU 2 has no launch date, the third date has passed and
  // the last is null, so these three are no presales.
  expect([launchOf('1'), launchOf('2'), '2026-12-01', null].map((date) => isPreSale(date))).toEqual([
    true,
    false,
    false,
    false,
  ])
  expect(getLaunchingAt(undefined, skus)).toBeNull()
  jest.useRealTimers()

  // Store offers sit under `result` for each product id, unlike the plain lists of the other
  // offers.
  const inStores = { 5: { result: [{ id: 'o1' }] } }
  // Exclusive means no ordinary offer and at least one from the stores; the two checks below break
  // one condition each.
  expect(isExclusiveProduct({ 5: [] }, inStores, '5')).toBe(true)
  expect(isExclusiveProduct({ 5: [{ id: 'o2' }] }, inStores, '5')).toBe(false)
  expect(isExclusiveProduct({}, { 5: { result: [] } }, '5')).toBe(false)
})

test('finds a product’s gifts by its tags', () => {
  expect(getGiftTags(configuration, ['outra', 'maes'])).toEqual(['maes'])
  // An unlisted tag is no gift, and without gift settings even 'maes' isn't one.
  expect([isGift(configuration, ['outra']), isGift({ ...configuration, gift: undefined }, ['maes'])]).toEqual(
    [false, false],
  )
})
