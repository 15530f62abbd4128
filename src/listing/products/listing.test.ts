import { hotsitePage } from '../../../testing/hotsitePage'
import { HotsiteService } from '../HotsiteService'
import type { SearchAggregation } from '../search/aggregations'
import { emptyListing } from '../state/ListingState'

beforeEach(() =>
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }),
)
afterEach(() => jest.useRealTimers())

async function openCampaign(options?: Parameters<typeof hotsitePage>[1]) {
  const page = hotsitePage('/hotsite/semana-pet', options)
  await page.load()
  await page.phone.settled()
  const searches = async () => {
    const requests = await page.phone.requests()
    return requests.filter(({ path }) => path === '/search/search').map(({ query }) => query)
  }
  const optionOf = (id: string, index = 0) =>
    page.screen.state.filters.find((filter) => filter.id === id)?.options?.[index]?._links?.self?.href
  const ids = () => page.screen.state.productCells.map(({ prodId }) => prodId)
  return { ...page, searches, optionOf, ids }
}

test('pages follow each other without repeats, one at a time, up to the end', async () => {
  const { screen, searches, ids } = await openCampaign()
  const before = (await searches()).length
  await Promise.all([HotsiteService.fetchProducts(screen), HotsiteService.fetchProducts(screen)])
  expect(screen.state).toMatchObject({ offset: 24, paginationEnd: true, totalProducts: 24 })
  expect(new Set(ids()).size).toBe(24)
  await HotsiteService.fetchProducts(screen)
  const asked = await searches()
  expect(asked).toHaveLength(before + 1)
  expect(asked.at(-1)).toMatchObject({ offset: '20', limit: '20', aggregation: '{"disable":true}' })
})

test('a product without a cell is skipped, and doesn’t shift the next page', async () => {
  const page = hotsitePage('/hotsite/semana-pet')
  await page.phone.breakBackEnd({ match: 'product_cells', status: 500, times: 1 })
  await page.load()
  expect(page.screen.state.productCells).toHaveLength(19)
  await HotsiteService.fetchProducts(page.screen)
  expect(new Set(page.screen.state.productCells.map(({ prodId }) => prodId)).size).toBe(23)
})

test('a later page that fails leaves the list, and is asked for again', async () => {
  const { phone, screen } = await openCampaign()
  await phone.breakBackEnd({ match: '/search/search', status: 500, times: 1 })
  await HotsiteService.fetchProducts(screen)
  expect(screen.state).toMatchObject({ offset: 20, loading: false, paginationEnd: false })
  await HotsiteService.fetchProducts(screen)
  expect(screen.state.offset).toBe(24)
})

test('a choice in the filter modal counts for the products only once it is applied', async () => {
  const { screen, searches, optionOf, ids } = await openCampaign()
  await HotsiteService.fetchFilters(screen, optionOf('manufacturer.slug'))
  const isFiltered = (filters: SearchAggregation[] = []) =>
    filters.find(({ id }) => id === 'manufacturer.slug')?.filtered
  expect([screen.state.draft?.filters, screen.state.filters].map(isFiltered)).toEqual([true, false])
  const found = screen.state.draft?.totalFilteredProducts ?? 0
  expect(found).toBeLessThan(20)

  await HotsiteService.fetchProducts(screen)
  expect(ids()).toHaveLength(24)
  expect((await searches()).at(-1)?.filter).not.toContain('manufacturer')

  await HotsiteService.applyFilters(screen, false)
  expect(ids()).toHaveLength(found)
  expect(screen.state).toMatchObject({ draft: undefined, paginationEnd: true, loading: false })
  expect(isFiltered(screen.state.filters)).toBe(true)

  await HotsiteService.clearListing(screen)
  expect(ids()).toHaveLength(20)
  expect(screen.state.lastFilteredProductsRequestEndpoint).toBeUndefined()
})

test('the latest choice wins over slower ones, and a choice that fails changes nothing', async () => {
  const { phone, screen, optionOf } = await openCampaign()
  const [first, second] = [optionOf('category.id'), optionOf('manufacturer.slug')]
  const answer = phone.holdBackEnd('category.id","value":"pet"}')
  const slower = HotsiteService.fetchFilters(screen, first)
  await HotsiteService.fetchFilters(screen, second)
  answer()
  await slower
  const { draft } = screen.state
  expect(draft?.request).toContain('manufacturer.slug')

  await phone.breakBackEnd({ match: '/search/search', status: 500, times: 1 })
  const cheapest = HotsiteService.fetchFilters(screen, `${first}&sortBy=lowerPrice`)
  expect(screen.state).toMatchObject({ loadingFilters: true, draft: { selectedSortBy: 'lowerPrice' } })
  await cheapest
  expect(screen.state).toMatchObject({ loadingFilters: false, draft })
})

test('a page of a listing that was reset meanwhile is dropped', async () => {
  const { phone, screen, ids } = await openCampaign()
  const answer = phone.holdBackEnd('offset=20')
  const late = HotsiteService.fetchProducts(screen)
  screen.setState(emptyListing)
  await HotsiteService.fetchProducts(screen, true)
  answer()
  await late
  expect(ids()).toHaveLength(20)
})

test('filtered products are brought into view, and then the screen is told of the filters', async () => {
  const { screen, optionOf } = await openCampaign()
  screen.scrollToProductList = jest.fn()
  screen.showFilterMessage = jest.fn()
  await HotsiteService.fetchFilters(screen, optionOf('manufacturer.slug'))
  await HotsiteService.applyFilters(screen)
  expect(screen.scrollToProductList).not.toHaveBeenCalled()

  const delay = 2000 + 9 * 50
  jest.advanceTimersByTime(delay)
  expect(screen.scrollToProductList).toHaveBeenCalledTimes(1)
  expect(screen.showFilterMessage).not.toHaveBeenCalled()
  jest.advanceTimersByTime(delay / 2)
  expect(screen.showFilterMessage).toHaveBeenCalledTimes(1)
})

test('sponsored products lead the first page and no other', async () => {
  const page = hotsitePage('/categoria/celulares/fones')
  const products = ['1291200', '1291201', '1291202'].map((id) => ({ id, type: 'product' }))
  const _result = { total: 40, offset: 0 }
  await page.phone.breakBackEnd({ match: '/search/search', body: { products, _result } })
  await page.phone.breakBackEnd({ match: '/ads/', body: { category_app: { products: [{ id: '1293000' }] } } })
  await page.load()
  const { state } = page.screen
  expect(state.productCells.map(({ prodId }) => prodId)).toEqual(['1293000', '1291200', '1291201', '1291202'])
  expect(state).toMatchObject({
    adsIds: ['1293000'],
    productCells: [{ adsInfo: { id: '1293000' } }, {}, {}, {}],
  })
})

test('a listing with sponsored products shows every product of the search, and each once', async () => {
  const { phone, screen, load } = hotsitePage('/categoria/celulares/fones')
  const found = ['1291200', '1291201', '1291202', '1291203']
  const page = (offset: number) => ({
    products: found.slice(offset, offset + 2).map((id) => ({ id, type: 'product' })),
    _result: { total: found.length, offset },
  })
  await phone.breakBackEnd({ match: 'offset=0', body: page(0) })
  await phone.breakBackEnd({ match: 'offset=2', body: page(2) })
  const products = [{ id: '1291203' }, { id: '1293000' }]
  await phone.breakBackEnd({ match: '/ads/', body: { category_app: { products } } })
  await load()
  await HotsiteService.fetchProducts(screen)
  const listed = screen.state.productCells.map(({ prodId }) => prodId)
  expect(listed).toEqual(['1291203', '1293000', '1291200', '1291201', '1291202'])
  expect(screen.state.paginationEnd).toBe(true)
})

test('a search that only repeats itself, and tells no total, is asked no further', async () => {
  const { phone, screen, load } = hotsitePage('/categoria/celulares/fones')
  await phone.breakBackEnd({ match: '/search/search', body: { products: [{ id: '1291200' }] } })
  await load()
  await HotsiteService.fetchProducts(screen)
  expect(screen.state.paginationEnd).toBe(true)
  expect(screen.state.productCells.filter(({ prodId }) => prodId === '1291200')).toHaveLength(1)
})

test.each([
  ['no products', []],
  ['sponsored products alone', [{ id: '1293000', type: 'ads' }]],
])('a later page with %s is the last, whatever total the search tells', async (_case, products) => {
  const { phone, screen } = await openCampaign()
  await phone.breakBackEnd({ match: '/search/search', body: { products, _result: { total: 24 } } })
  await HotsiteService.fetchProducts(screen)
  expect(screen.state.paginationEnd).toBe(true)
})

test('a product that doesn’t answer holds no other back, and joins in its place', async () => {
  const page = hotsitePage('/hotsite/semana-pet')
  const release = page.phone.holdBackEnd('product_cells', 2)
  const ids = () => page.screen.state.productCells.map(({ prodId }) => prodId)
  await page.load()
  const early = ids()
  expect(early).toHaveLength(18)
  await HotsiteService.fetchProducts(page.screen)
  expect(ids()).toHaveLength(22)

  release()
  await page.phone.settled()
  expect(ids()).toHaveLength(24)
  expect(ids().slice(2, 20)).toEqual(early)
})

test('sponsored products that missed the first page stay out', async () => {
  const { phone, screen, load } = hotsitePage('/categoria/celulares/fones')
  const find = (id: string) => {
    const body = { products: [{ id, type: 'product' }], _result: { total: 40, offset: 0 } }
    return phone.breakBackEnd({ match: '/search/search', body })
  }
  await phone.breakBackEnd({ match: '/ads/', body: { category_app: { products: [{ id: '1293000' }] } } })
  await phone.breakBackEnd({ match: '/ads/', status: 503, times: 1 })
  await find('1291200')
  await load()
  await find('1291201')
  await HotsiteService.fetchProducts(screen)
  expect(screen.state.productCells.map(({ prodId }) => prodId)).toEqual(['1291200', '1291201'])
})

test('a mistyped search is put right, and can be searched as typed, also after filters are undone', async () => {
  const { screen, load, phone } = hotsitePage('/busca?s_term=smarphone&sourcetype=search')
  await load()
  expect(screen.state.content?.suggestions).toEqual([{ term: 'smartphone', used: true }])
  expect(screen.state.productCells.length).toBeGreaterThan(0)
  screen.setState(emptyListing)
  await HotsiteService.fetchSuggestion(screen, screen.state.content?._links?.self?.href)
  expect(screen.state).toMatchObject({ productCells: [], loading: false, loadProductsError: undefined })
  const asked = async () => (await phone.requests()).findLast(({ path }) => path === '/search/search')?.query
  expect(await asked()).toMatchObject({ content: 'smarphone', suggestion: 'false' })
  await HotsiteService.clearListing(screen)
  await phone.settled()
  expect(await asked()).toMatchObject({ content: 'smarphone', suggestion: 'false' })
})

test('a vehicle filter lists what fits; one that fails brings the listing back and rejects', async () => {
  const { phone, screen, optionOf, ids } = await openCampaign()
  const link = optionOf('manufacturer.slug') ?? ''
  await phone.breakBackEnd({ match: '/search/search', status: 500, times: 1 })
  await expect(HotsiteService.fetchFiltersAndProducts(screen, link, true)).rejects.toThrow('sem resposta')
  await phone.settled()
  expect(ids()).toHaveLength(20)

  await HotsiteService.fetchFiltersAndProducts(screen, link, true)
  await phone.settled()
  expect(screen.state).toMatchObject({ garageFilterApplied: true, garageHasItems: true })
  expect(ids().length).toBeLessThan(20)

  await expect(HotsiteService.fetchFiltersAndProducts(screen, link, false)).rejects.toThrow('Nenhum produto')
  await phone.settled()
  expect(ids()).toHaveLength(20)
  expect(screen.state.garageHasItems).toBe(false)
})
