/*
 * Checks the listing helpers through the module's index, so a missing export fails here too. Most
 * cases are tables of input and expected result for pure functions. The source, delivery filter
 * and saved profile tests first call `startPhone`, because those helpers read remote settings or
 * device storage when they are called.
 */
import { startPhone } from '../../../testing/phone'
import { storage } from '../../platform/storage'
import {
  formatPriceRangeFilter,
  formatSearchTerm,
  getSavedCustomerClustersIds,
  getSearchTermFromURL,
  getSortByV2Keys,
  getV2SortByKeyWithV1Key,
  getV2SortByKeyWithValue,
  numberOfSelectedFilters,
  numberOfSelectedFiltersFormatted,
  primeTirvu,
  primeTirvuID,
  replaceSpecialChars,
  setupQuessalSortByValue,
  setupQuessalSourceParam,
} from '.'

test('translates sort keys', () => {
  expect(getSortByV2Keys()).toEqual(['lowerPrice', 'higherPrice', 'relevance', 'topSelling', 'rating'])
  expect(getV2SortByKeyWithV1Key('biggerPrice')).toBe('higherPrice')
  // An unknown key falls back to best sellers, not to an error or the first entry.
  expect(getV2SortByKeyWithV1Key('outro')).toBe('topSelling')
  expect(getV2SortByKeyWithValue('Melhor Avaliados')).toBe('rating')
})

test.each([
  ['/busca?s_term=tv', 'search', 'relevance'],
  ['/hotsite/casa', 'hotsite', 'rating'],
  ['/hotsite/casa?sortBy=qualquer', 'hotsite', 'qualquer'],
  ['/hotsite/casa?ordenacao=lowerPrice', 'hotsite', 'lowerPrice'],
  ['/hotsite/casa?ordenacao=preco', 'hotsite', 'relevance'],
])('sorts %s (%s) by %s', (url, type, key) => {
  // `sortBy` passes through unchecked, hence "qualquer", whereas `ordenacao` must be one of the V2
  // keys, so "preco" turns into relevance. The current key, "rating", survives only on a page that
  // isn't a search and whose link names neither.
  expect(setupQuessalSortByValue(url, type, 'rating')).toBe(key)
})

test.each([
  ['/lojas/xyz?origem=tirvu', undefined, 'source=seller'],
  ['/x?origem=quodra', 'search', 'source=quodra'],
  ['/x?origem=vesmerhotsite', undefined, 'source=vesmerhotsite'],
  ['/x?origem=vesmer', undefined, 'source=vesmer'],
  ['/x', 'seller', 'source=tirvu'],
  ['/x', 'marca', 'source=quodra'],
])('searches %s (filter %s) with %s', (url, filterId, source) => {
  // The prefix counts when a "/" follows it: "/lojas/xyz" matches and beats the `origem=tirvu` in
  // the same link. The "/x" rows fall through to the link's origin, then to the filter id.
  const extras = { vesmerPathSources: ['/lojas|seller'] }
  startPhone({ remoteConfigs: { features: { hotsite: { extras } } } })
  expect(setupQuessalSourceParam(url, filterId)).toBe(source)
})

test('writes the delivery filter with the configured id', () => {
  startPhone()
  expect(primeTirvu(primeTirvuID())).toBe('&filter={"id":"entrega","value":"prime","fixed":false}')
  startPhone({ remoteConfigs: { features: { hotsite: { extras: { tirvuPrimeFilterId: 'frete' } } } } })
  expect(primeTirvuID()).toBe('"id":"frete","value":"prime"')
})

test('counts the selected options, less the category of the page', () => {
  const on = { filtered: true }
  // Adds up to 2 + 1 + 0 + 0: "cor" isn't selected itself, so its option is ignored, and "preco"
  // has no options.
  const filters = [
    { id: 'marca', filtered: true, options: [on, on, { filtered: false }] },
    { id: 'categoria', filtered: true, options: [on] },
    { id: 'cor', filtered: false, options: [on] },
    { id: 'preco', filtered: true },
  ]
  expect(numberOfSelectedFilters(filters)).toBe(3)
  // Two excluded ids still take off one: 3 - 1 = 2.
  expect(numberOfSelectedFilters(filters, ['categoria', 'marca'])).toBe(2)
  expect(numberOfSelectedFiltersFormatted(filters, ['categoria'])).toBe(' (2)')
  // 0 options less 1 is held at 0, and a zero count gives no text.
  expect(
    numberOfSelectedFiltersFormatted([{ id: 'categoria', filtered: true }], ['categoria']),
  ).toBeUndefined()
})

test.each([
  ['0:100', 3, 'até R$ 100,00'],
  ['50:1000', 3, 'R$ 50,00 à R$ 1.000,00'],
  ['100', 3, ''],
  ['50:100', undefined, ''],
])('labels the price range %s with %p products', (range, count, label) => {
  expect(formatPriceRangeFilter(range, count)).toBe(label)
})

test('cleans search terms and filter texts', () => {
  expect(getSearchTermFromURL('/busca?s_term=tv-4k&sourcetype=search')).toBe('tv 4k')
  // The "&" within the term stays because a blank follows it; the cut starts at "&ordenacao=", a
  // "&" directly followed by a name and "=".
  const narrowed = '/busca?s_term=cama & banho&ordenacao=lowerPrice&sourcetype=search'
  expect(getSearchTermFromURL(narrowed)).toBe('cama & banho')
  expect(formatSearchTerm('Pão  de queijo')).toBe('Pao-de queijo')
  expect(replaceSpecialChars('?filter={%2522id%2522,fixed%22:1}')).toBe(
    '?filter=%7B%22id%22,fixed%22:true%7D',
  )
})

test('always hands over the saved profiles, whatever the device holds', async () => {
  startPhone()
  const key = (id: string) => `@EXPLORE_SAVED_CUSTOMER_CLUSTERS_IDS:${id}`
  await storage.write(key('1'), '["games","casa"]')
  await storage.write(key('2'), 'quebrado')
  const handed: unknown[] = []
  // Awaited one by one, so the results arrive in the order of the ids: a stored list, unreadable
  // JSON, nothing stored, and no customer at all.
  for (const id of ['1', '2', '3', '']) await getSavedCustomerClustersIds(id, (ids) => handed.push(ids))
  expect(handed).toEqual([['games', 'casa'], [], null, []])
})
