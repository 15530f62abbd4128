import { waitFor } from '@testing-library/react-native'
import type { startPhone } from '../../../testing/phone'
import { hotsitePage as open } from '../../../testing/hotsitePage'
import { playIPhone } from '../../../testing/playIPhone'
import { emptyListing, type ListingState } from '../state/ListingState'

const paths = async (phone: ReturnType<typeof startPhone>) => (await phone.requests()).map(({ path }) => path)

test('a campaign shows its blocks and the products that editors set up', async () => {
  const { screen, load } = open('/hotsite/smart-friday')
  await load()
  expect(screen.state).toMatchObject({
    type: 'hotsite',
    loading: false,
    canShowProductList: true,
    offset: 20,
    hotsiteArray: [{ component: { type: 'zemba-banner' } }, { component: { type: 'zemba-carousel' } }],
  })
  expect(screen.state.productCells).toHaveLength(20)
})

test('a department shows its categories in place of products', async () => {
  const { screen, load } = open('/categoria/celulares')
  await load()
  expect(screen.state).toMatchObject({ canShowProductList: false, loading: false, productCells: [] })
  expect(screen.state.subcategories.map(({ value }) => value)).toContain('fones')
})

test('pages whose categories are never fetched ask the search nothing', async () => {
  const extras = { disableSubcategoryFetchForIds: 'celulares,tvs' }
  const remoteConfigs = { features: { hotsite: { extras } } }
  const { phone, screen, load } = open('/categoria/celulares', { remoteConfigs })
  await load()
  expect(screen.state).toMatchObject({ loading: false, subcategories: [] })
  expect(await paths(phone)).not.toContain('/search/search')
})

test('a seller with a store of its own shows its content and categories, and no products', async () => {
  const { screen, load } = open('/lojista/casa-ipe')
  await load()
  expect(screen.state).toMatchObject({ isSellerPage: true, storeInStoreName: 'casa-ipe', productCells: [] })
  expect(screen.state.hotsiteArray).toHaveLength(2)
  expect(screen.state.subcategories[0]).toMatchObject({ storeName: 'casa-ipe' })
  expect(screen.state.sellerInfo).toMatchObject({ seller: { result: { name: 'Casa Ipê' } } })
})

test('a search lists what was typed and remembers it', async () => {
  const { phone, screen, load } = open('/busca?s_term=100%25-algodão&sourcetype=search', { customer: 'ana' })
  await load()
  expect(screen.state).toMatchObject({ type: 'search', searchTerm: '100% algodão', loading: false })
  expect(screen.state.productCells.length).toBeGreaterThan(0)
  const searches = (await phone.requests()).filter(({ path }) => path === '/search/search')
  expect(searches[0]?.query).toMatchObject({ content: '100% algodão', source: 'tirvu', suggestion: 'true' })
  expect(screen.searchFinished).toBe(true)
  expect(phone.shell.storage['@SEARCH_TERMS_HISTORY_KEY:7001']).toBe('["100% algodão"]')
})

test.each([
  ['is down', { status: 503 }],
  ['doesn’t know it', { status: 404 }],
  ['names no address', { body: { type: 'search', url: {}, content: 'tv' } }],
])('a typed search finds its products while the service of page addresses %s', async (_case, fault) => {
  const { phone, screen, load } = open('/busca?s_term=tv&sourcetype=search')
  await phone.breakBackEnd({ match: '/slug/', ...fault })
  await load()
  expect(screen.state).toMatchObject({ type: 'search', loading: false, loadProductsError: undefined })
  expect(screen.state.productCells.length).toBeGreaterThan(0)
})

test('products don’t wait for published content, which joins them when it arrives', async () => {
  const { phone, screen, load } = open('/categoria/celulares/fones')
  const release = phone.holdBackEnd('/publications/', 9)
  const loading = load()
  await waitFor(() => expect(screen.state.productCells.length).toBeGreaterThan(0))
  expect(screen.state).toMatchObject({ loading: false, hotsiteArray: [] })
  const { productCells } = screen.state
  release()
  await loading
  expect(screen.state.hotsiteArray).not.toEqual([])
  expect(screen.state.productCells).toBe(productCells)
})

test('a link to a search lists what it names', async () => {
  const { screen, load } = open('/busca/pneu')
  await load()
  expect(screen.state).toMatchObject({ type: 'search', searchTerm: 'pneu', loading: false })
  expect(screen.state.productCells.length).toBeGreaterThan(0)
})

test('a department whose categories can’t be had says so, whatever else it shows', async () => {
  const { phone, screen, load } = open('/categoria/celulares')
  await phone.breakBackEnd({ match: '/search/search', status: 503 })
  await load()
  expect(screen.state).toMatchObject({ loading: false, loadProductsError: true })
  expect(screen.state.hotsiteArray).not.toEqual([])
})

test('a search without results says so also while the content can’t be had', async () => {
  const { phone, screen, load } = open('/busca?s_term=zzzz&sourcetype=search')
  await phone.breakBackEnd({ match: '/publications/', status: 503 })
  await load()
  expect(screen.state).toMatchObject({ loading: false, productCells: [], loadProductsError: undefined })
})

test('a search that the site redirects elsewhere opens there and loads nothing else', async () => {
  const { phone, screen, load } = open('/busca?s_term=cartao&sourcetype=search')
  const redirectTo = 'https://banco.example/cartao?a=1'
  await phone.breakBackEnd({ match: '/slug/', body: { type: 'search', url: '/busca/cartao', redirectTo } })
  await load()
  expect(phone.shell.links).toEqual([`pilo://webview/${redirectTo}`])
  expect(screen.state.loading).toBe(false)
  expect(await paths(phone)).toHaveLength(1)
})

test('a redirect within the shop is followed once', async () => {
  const { phone, screen, load } = open('/promo')
  const redirectTo = 'https://www.pilostra.com.br/categoria/celulares/fones'
  await phone.breakBackEnd({ match: 'url/promo', body: { type: 'redirect', url: '/promo', redirectTo } })
  await load()
  expect(screen.state.slugResult).toMatchObject({ type: 'category', id: 'fones' })
  expect(screen.state.productCells.length).toBeGreaterThan(0)
})

const failed: Partial<ListingState> = { loading: false, loadProductsError: true }
const unknown = { loading: false, loadProductsError: undefined, hotsiteArray: [] }
test.each([
  ['the page can’t be found out', { match: '/slug/', status: 503 }, failed],
  ['the answer is garbled', { match: '/slug/', body: '<html>' }, failed],
  ['the products can’t be had', { match: '/search/search', status: 500 }, failed],
  ['the search says that it failed', { match: '/search/search', body: { errorCode: 500 } }, failed],
  ['no product cell can be had', { match: 'product_cells', status: 500, times: 14 }, failed],
  ['the page lacks everything', { match: '/slug/', body: { breadcrumb: null, filters: '' } }, failed],
  ['the site doesn’t know the page', { match: '/slug/', status: 404 }, unknown],
])('says so when %s, and a reload mends it', async (_case, fault, shown) => {
  const { phone, screen, load } = open('/categoria/celulares/fones')
  await phone.breakBackEnd({ times: 1, ...fault })
  await load()
  expect(screen.state).toMatchObject(shown)
  screen.setState(emptyListing)
  await load()
  expect(screen.state).toMatchObject({ loading: false, loadProductsError: undefined })
  expect(screen.state.productCells.length).toBeGreaterThan(0)
})

test('a page pushed in the feature’s own stack that the app doesn’t know is shown as a web page, once', async () => {
  const params = { fetchSlug: true, item: { linkUrl: '/nada' } }
  const { screen, load } = open('', { navigation: { state: { params } } })
  await load()
  await load()
  expect(screen.state.hotsiteArray).toEqual([{ component: { type: 'link' }, link: '/nada' }])
})

test('answers of an older load, or of a closed screen, change nothing', async () => {
  const { phone, screen, load } = open('/categoria/celulares/fones')
  await phone.breakBackEnd({ match: '/slug/', times: 1, status: 500 })
  const answer = phone.holdBackEnd('/slug/')
  const older = load()
  await load()
  answer()
  await older
  expect(screen.state.loadProductsError).toBeUndefined()
  expect(screen.state.productCells.length).toBeGreaterThan(0)

  const closed = open('/categoria/celulares/fones')
  const close = closed.screen.mount()
  const loading = closed.load()
  close()
  const before = closed.screen.state
  await loading
  expect(closed.screen.state).toBe(before)
})

test('recommendations reach the entries that asked for them', async () => {
  const { phone, screen, load } = open('/categoria/celulares/fones')
  const entry = (position: string) => ({ position, component: { type: 'category-richrelevance' } })
  const body = { contenttop1: entry('a'), contenttop2: { component: { type: 'x' } }, contenttop3: entry('b') }
  await phone.breakBackEnd({ match: '/publications/app/', body })
  await load()
  expect(screen.state.hotsiteArray).toMatchObject([
    { recommendations: { title: 'Recomendados para você' } },
    {},
    { recommendations: { title: 'Quem viu, comprou' } },
  ])
})

test.each([
  ['a campaign', '/hotsite/smart-friday'],
  ['a search', '/busca/pneu'],
])('on iOS the view of %s is tracked once', async (_case, path) => {
  const { phone, load } = open(path)
  playIPhone()
  await load()
  const views = phone.shell.calls.filter(({ operation }) => operation === 'trackState')
  expect(views).toHaveLength(1)
  jest.restoreAllMocks()
})
