import { aggregate } from './aggregate'
import { numberOf } from './categories'
import { searchProducts } from './search'

const ids = (query: Parameters<typeof searchProducts>[0]) => searchProducts(query).map(({ id }) => id)
const books = [{ id: 'category.id', value: 'livros' }]

test('the same seed always shuffles the products in the same way', () => {
  const monday = ids({ filters: books, sortBy: 'random', sortSeed: 'ana_1' })
  expect(ids({ filters: books, sortBy: 'random', sortSeed: 'ana_1' })).toEqual(monday)
  expect(ids({ filters: books, sortBy: 'random', sortSeed: 'ana_2' })).not.toEqual(monday)
  expect(monday.toSorted()).toEqual(ids({ filters: books }).toSorted())
})

test('any range of prices narrows a search', () => {
  const found = searchProducts({ filters: [{ id: 'variation.price', value: '35:120' }] })
  expect(found.length).toBeGreaterThan(10)
  expect(found.filter(({ cents }) => cents < 3500 || cents >= 12000)).toEqual([])
})

test("a customer's own price range is listed among the usual ones, and can be removed even if it finds nothing", () => {
  const optionsFor = (value: string) => {
    const filters = [{ id: 'price_salessolution', value }]
    const found = aggregate({ content: 'smartphone', filters }, (next) => JSON.stringify(next))
    return found.find(({ id }) => id === 'price_salessolution')?.options ?? []
  }
  const usual = optionsFor('300.0:1000.0').map(({ value }) => value)
  for (const [value, isFound] of [
    ['700:900', true],
    ['1:2', false],
  ] as const) {
    const options = optionsFor(value)
    const own = options.find((option) => option.value === value)
    expect(own).toMatchObject({ title: value, filtered: true, _links: { self: { href: '[]' } } })
    expect(Boolean(own?.count)).toBe(isFound)
    expect([options[0]?.value, options.at(-1)?.value]).toEqual([usual[0], usual.at(-1)])
  }
})

test('books are found by the number of their category and by who wrote them', () => {
  const byNumber = [{ id: 'category.id', value: numberOf('livros') }]
  expect(ids({ filters: byNumber })).toEqual(ids({ filters: books }))
  const found = searchProducts({ filters: [...byNumber, { id: 'extra.AUTOR', value: 'Caio Lacerda' }] })
  expect(new Set(found.map(({ line }) => line))).toEqual(new Set(['Noite em Paraty', 'Maré Cheia']))
})

test('choosing categories narrows a category’s page', () => {
  const page = { id: 'category.id', value: 'moveis', fixed: true }
  const kindsOf = (...chosen: string[]) => {
    const filters = [page, ...chosen.map((value) => ({ id: 'category.id', value }))]
    return new Set(searchProducts({ filters }).map(({ kind }) => kind.id))
  }
  expect(kindsOf().size).toBeGreaterThan(2)
  expect(kindsOf('luminarias')).toEqual(new Set(['luminarias']))
  expect(kindsOf('luminarias', 'sofas')).toEqual(new Set(['luminarias', 'sofas']))
})

test('chosen options stay listed even if they find nothing, and their link removes them', () => {
  const sofas = { id: 'category.id', value: 'sofas' }
  const orvik = { id: 'manufacturer.slug', value: 'orvik' }
  type Option = { value: string; count: number; filtered: boolean; _links: { self: { href: string } } }
  const link = (filters: object[]) => JSON.stringify(filters)
  const filters = aggregate({ content: 'smartphone', filters: [sofas, orvik] }, link)
  const listed = filters.flatMap(({ id, options }) =>
    options
      .flatMap((option: Option & { options?: Option[] }) => option.options ?? [option])
      .filter(({ filtered }) => filtered)
      .map(({ value, count, _links }) => ({ id, value, count, link: _links.self.href })),
  )
  expect(listed).toEqual([
    { ...sofas, count: 0, link: link([orvik]) },
    { ...orvik, count: 0, link: link([sofas]) },
  ])
})
