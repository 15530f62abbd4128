/*
 * Checks the search dimensions row by row, from a small screen state to the keys that state
 * decides. `toMatchObject` ignores keys that a row doesn't name, so each row shows just its own
 * case. The last test shows that a failure stays within one dimension.
 */
import { getGACustomSearch } from './searchDimensions'
import type { TrackedScreen } from './trackedScreen'

/**
 * The colour is chosen and has a chosen option; the size below is neither, so it drops out of
 * `cd38` unless a row marks it as filtered.
 */
const colour = { id: 'cor', title: 'Cor', filtered: true, options: [{ value: 'Azul', filtered: true }] }
const size = { id: 'tamanho', title: 'Tamanho', options: [{ value: '42', filtered: false }] }

test.each<[string, TrackedScreen, object]>([
  ['a count', { totalProducts: '12' }, { cm13: '1', cd31: '12' }],
  ['no products', { totalProducts: 0 }, { cm13: '0', cd31: '0' }],
  ['an unknown count', {}, { cm13: '0', cd31: undefined }],
  [
    'a suggestion that was used',
    { content: { suggestions: [{ term: 'tv 50', used: 1 }] } },
    { cm17: '1', cm18: '0', cm19: '1', cd40: 'tv 50' },
  ],
  [
    'a suggestion that was not used',
    { content: { suggestions: [{ term: 'tv', used: false }] } },
    { cm17: '0', cm18: '1', cm19: '1' },
  ],
  ['no suggestion', { content: { suggestions: [] } }, { cm17: undefined, cm19: '0', cd40: undefined }],
  ['chosen options', { filters: [colour, size] }, { cd38: 'Cor: Azul' }],
  [
    'a chosen filter without options',
    { filters: [colour, { ...size, filtered: true }] },
    { cd38: 'Cor: Azul|' },
  ],
  ['products', { productCells: [{ prodId: '1' }, { prodId: '2' }] }, { cd39: '1,2' }],
])('search dimensions of %s', (_case, screen, expected) => {
  expect(getGACustomSearch(screen)).toMatchObject(expected)
})

test('an unreadable list costs its own dimension alone', () => {
  const log = jest.spyOn(console, 'warn').mockImplementation()
  // Reading `prodId` from the null cell throws, while the search term beside it must still arrive.
  const screen = { productCells: [null], searchTerm: 'tv' } as unknown as TrackedScreen
  expect(getGACustomSearch(screen)).toMatchObject({ cd30: 'tv', cd39: undefined })
  // The label is the common prefix followed by the name of the dimension.
  expect(log).toHaveBeenCalledWith('Error ====> ga-tracking.products', expect.any(String))
  log.mockRestore()
})
