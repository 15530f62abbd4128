import type { SearchAggregation } from '../../listing'
import { fitChips } from './fitChips'
import { optionLabel } from './optionLabel'
import { findOptions, optionSections } from './optionSections'
import { orderFilters } from './orderFilters'
import { shownFilters } from './shownFilters'
import { sortFilter } from './sortFilter'

const options = (titles: string[], filtered = '') =>
  titles.map((title) => ({ value: title, title, count: 3, filtered: title === filtered }))
const labels = (id: string, titles: string[], filtered?: string, width = 1000) => {
  const filter = { id, options: options(titles, filtered) }
  return fitChips(filter, width).chips.map((option) => optionLabel(filter, option))
}

test.each([
  ['ratings from the best', 'rating_average', ['4.0:5.0', '5.0:5.0', '0.0:5.0'], [' ', 'e acima']],
  [
    'prices as ranges',
    'price_salessolution',
    ['0.0:50.0', '50.0:100.0'],
    ['até R$ 50,00', 'R$ 50,00 à R$ 100,00'],
  ],
  ['what is chosen first', 'cor', ['Azul', 'Preto'], ['Preto', 'Azul']],
  ['orders as they come', 'sort', ['Azul', 'Preto'], ['Azul', 'Preto']],
])('chips show %s', (_case, id, titles, expected) => {
  expect(labels(id, titles, 'Preto')).toEqual(expected)
})

test('a price range without products has a chip only while it is chosen', () => {
  const ranges = options(['0.0:50.0', '50.0:100.0'], '50.0:100.0').map((range) => ({ ...range, count: 0 }))
  const { chips } = fitChips({ id: 'price_salessolution', options: ranges }, 1000)
  expect(chips.map(({ title }) => title)).toEqual(['50.0:100.0'])
})

test('eight chips of ten letters fit on three lines of a small phone', () => {
  const titles = Array.from({ length: 10 }, (_option, index) => `opção ${1000 + index}`)
  expect(fitChips({ id: 'cor', options: options(titles) }, 360)).toMatchObject({
    chips: { length: 8 },
    hidden: 2,
  })
})

test('lists options below their letters, and finds them without accents', () => {
  const all = options(['Azul', 'amarelo', 'Ébano', 'Branco', 'Cru (claro)'])
  const rows = optionSections(all).map((row) => ('letter' in row ? row.letter : row.option.title))
  expect(rows).toEqual(['A', 'Azul', 'amarelo', 'B', 'Branco', 'C', 'Cru (claro)', 'E', 'Ébano'])
  expect([...findOptions(all, 'ebano'), ...findOptions(all, '(cl')].map(({ title }) => title)).toEqual([
    'Ébano',
    'Cru (claro)',
  ])
})

test.each([
  [
    'tirvu',
    { tirvuFilterIndexArray: ['medida'] },
    ['dovrik[MEDIDA]', 'dovrik[ARO]', 'category.id', 'seller'],
  ],
  [
    'quodra',
    { quodraFilterIndexArray: ['seller', '', 'category.id'] },
    ['seller', 'dovrik[ARO]', 'dovrik[MEDIDA]', 'category.id'],
  ],
  [
    'outro',
    { tirvuFilterIndexArray: ['seller'] },
    ['dovrik[ARO]', 'dovrik[MEDIDA]', 'category.id', 'seller'],
  ],
])('orders the filters of the index %s', (source, orders, expected) => {
  const filters = ['dovrik[ARO]', 'dovrik[MEDIDA]', 'category.id', 'seller'].map((id) => ({ id }))
  expect(orderFilters(filters, `/search?source=${source}`, orders).map(({ id }) => id)).toEqual(expected)
})

test('the categories are those below the page’s own; what has no products is left out unless it is chosen', () => {
  const category = { value: 'casa', count: 5, options: options(['Mesas']) }
  const filters: SearchAggregation[] = [
    { id: 'category.id', options: [category] },
    { id: 'cor', options: [{ value: 'azul', count: 0 }] },
    {
      id: 'marca',
      options: [
        { value: 'zelmo', count: 0 },
        { value: 'visara', count: 0, filtered: true },
      ],
    },
  ]
  expect(shownFilters(filters)).toMatchObject([
    { id: 'category.id', options: [{ title: 'Mesas' }] },
    { id: 'marca', options: [{ value: 'visara' }] },
  ])
})

test('the chosen sort order is read from the request, where its index writes it there', () => {
  const chosen = (request: string) =>
    sortFilter(request, 'lowerPrice')[0]
      ?.options?.filter(({ filtered }) => filtered)
      .map(({ title }) => title)
  expect(chosen('/search?source=tirvu&sortBy=rating')).toEqual(['Melhor Avaliados'])
  expect(chosen('/search?source=tirvu')).toEqual(['Menores Preços'])
  expect(chosen('/search?source=quodra&sortBy=rating')).toEqual(['Menores Preços'])
  expect(sortFilter(undefined, 'rating')).toEqual([])
})
