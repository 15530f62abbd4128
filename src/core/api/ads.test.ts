/*
 * Runs the ads service against a simulated phone and back end, and checks both what callers get
 * and which requests were sent. Shelves are followed from the placement request to the product
 * cells, banners from their slot to the beacons. The request counts matter as much as the results,
 * since they show where the service stops early. Warnings are captured for each test, because a
 * press or view without an address shows up only there.
 */
import { waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { QarvAdsService } from './ads'
import { addAdsInfoToProductCells } from './adsInfo'
import type { AdsInfo } from './productCell'

const home = '/ads/ads/pilostra'
const cell = (prodId: string, adsInfo?: AdsInfo) => ({ prodId, name: `Produto ${prodId}`, adsInfo })

let warnings: jest.SpyInstance
beforeEach(() => void (warnings = jest.spyOn(console, 'warn').mockImplementation()))
afterEach(() => jest.restoreAllMocks())

test('the home shelf asks for all its products at once and keeps the ad of each', async () => {
  const phone = startPhone()
  // The second ad has no queryString, which shows that an ad needs only its id to be kept.
  const ads = { products: [{ id: '1291001', queryString: 'chave=x' }, { id: '1291000' }] }
  await phone.breakBackEnd({ match: home, body: { home_app: ads } })

  const shelf = await new QarvAdsService('home').getHomeAds()
  expect(shelf?.title).toBe('Publicidade')
  expect(shelf?.products.map(({ adsInfo }) => adsInfo)).toEqual(ads.products)
  expect(await phone.requests()).toMatchObject([
    {
      path: home,
      query: { userId: 'visitante-1', placements: '{"home_app":{}}', referer: 'home', size: '8' },
    },
    { path: '/offers/product_cells_by_ids', query: { productIds: '1291001,1291000' } },
  ])
})

test.each([
  ['nobody pays for it', { body: { home_app: { products: [] } } }],
  ['the back end fails', { status: 500 }],
])('there is no home shelf when %s', async (_case, answer) => {
  // Both cases end with a single request: without products from the placement, the cells are not
  // asked for.
  const phone = startPhone()
  await phone.breakBackEnd({ match: home, ...answer })
  expect(await new QarvAdsService('home').getHomeAds()).toBeNull()
  expect(await phone.requests()).toHaveLength(1)
})

test('category and search pages ask for ads of their own', async () => {
  const phone = startPhone()
  const service = new QarvAdsService('hotsite')
  expect(await service.getCategoryAds({ slugResult: { id: 'livros' }, referer: 'r' })).toHaveLength(2)
  expect(await service.getSearchAds({ searchTerm: 'tv 4k' })).toHaveLength(2)
  const [category, search] = await phone.requests()
  // The slug result has an id but no name, so the category goes out with an empty term. The search
  // request carries no category_id.
  expect(category?.query).toMatchObject({ category_id: 'livros', term: '', referer: 'r', size: '2' })
  expect(search?.query).toMatchObject({ term: 'tv 4k', placements: '{"search_app":{}}' })
  expect(search?.query).not.toHaveProperty('category_id')
})

test('ads that are switched off are not requested; missing settings are an error', async () => {
  const extras = { isAdsCategoryEnabled: false, isAdsSearchEnabled: false }
  const phone = startPhone({ remoteConfigs: { sharedFeatures: { qarvAdsService: { extras } } } })
  const service = new QarvAdsService('hotsite')
  expect(await service.getCategoryAds({})).toEqual([])
  expect(await service.getSearchAds({})).toEqual([])
  expect(await phone.requests()).toEqual([])

  // The service takes its configuration in the constructor, so the change needs a new instance to
  // show. The settings are checked outside the failure handling, which is why this rejects instead
  // of giving null.
  globalThis.configManager.config.sharedFeatures = {}
  await expect(new QarvAdsService('other').getHomeAds()).rejects.toThrow(Error)
})

test('a banner is found by its slot, and its beacons count views and presses', async () => {
  const phone = startPhone()
  const service = new QarvAdsService('home')
  const placementData = { title: 'topo', ratio: '3:1' }
  const { displays } = await service.getMediaDisplay({ placementData, context: 'home' })
  expect(displays).toMatchObject([{ id: 'topo' }])
  service.trackAdsMediaDisplayLoad(displays?.[0] ?? {})
  service.trackAdsMediaDisplayPress(displays?.[0] ?? {})
  // A product click goes out as a GET and a banner press as a POST, even to the same path. This
  // address is the banner's own with a query added, so the expected list tells the two apart by
  // method.
  service.trackAdsProductClick(cell('1', { id: '1', url: `${displays?.[0]?.clickBeacon}?p=1` }))
  service.trackAdsMediaDisplayLoad({})
  service.trackAdsProductClick(cell('2'))

  // The tracking methods return nothing to await, so the test polls until the slot request and
  // three beacons have arrived. The two calls without an address send nothing and only warn.
  await waitFor(async () => expect(await phone.requests()).toHaveLength(4))
  const [asked, ...beacons] = await phone.requests()
  expect(asked?.query).toMatchObject({
    placements: '{"displays":[{"id":"topo","ratio":"3:1"}]}',
    context: 'home',
  })
  expect(beacons.map(({ method, path, query }) => [method, path, query])).toEqual([
    ['POST', '/ads/beacon/impression/sonary', {}],
    ['POST', '/ads/beacon/click/sonary', {}],
    ['GET', '/ads/beacon/click/sonary', { p: '1' }],
  ])
  expect(warnings.mock.calls).toEqual([
    ['>> Chamando mediaDisplayLoadUrl para um banner que não possui impressionBeacon'],
    ['>> Chamando trackAdsProductClick para um produto que não possui Ads Click Url'],
  ])
})

test('cells keep their order and get their ad; ads without a cell are dropped', () => {
  const ad = { id: '2', queryString: 'sellerId=1&chave=x' }
  // Ad 9 matches no cell and vanishes, while cell 1 matches no ad and stays as it was.
  const cells = addAdsInfoToProductCells([cell('1'), cell('2')], [{ id: '9' }, ad])
  expect(cells).toEqual([cell('1'), cell('2', ad)])
  expect(addAdsInfoToProductCells(undefined, [ad])).toEqual([])
  startPhone()
  const service = new QarvAdsService('home')
  // The method is handed to map without its service, which works because it is a plain function
  // that doesn't use `this`.
  expect(cells.map(service.getQueryParams)).toEqual([[], ['sellerId=1', 'chave=x']])
})
