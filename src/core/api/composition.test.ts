/*
 * Checks the television products and the offers of the day against a simulated back end.
 * Television results must keep the broadcast's positions, and failures must give empty results.
 * For the daily offers, the configured page decides the query, the path, or whether a request is
 * sent at all.
 */
import { startPhone } from '../../../testing/phone'
import { QuarnelService } from './composition'

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('the products on television come in the order of the broadcast, with a hole where one is missing', async () => {
  const phone = startPhone()
  const [a, b] = [{ prodId: 'a' }, { prodId: 'b' }]
  await phone.breakBackEnd({ match: '/tvoffer', body: { tvOffer: ['b', 'x', 'a'], products: { a, b } } })
  // Position matters: 'x' has no product and leaves undefined, so 'a' stays third.
  expect(await new QuarnelService('tv').getTVProducts()).toEqual([b, undefined, a])
})

// An answer without `tvOffer` is treated like a failed request.
test.each([{ status: 500 }, { body: {} }])('there are no products on television after %j', async (answer) => {
  const phone = startPhone()
  await phone.breakBackEnd({ match: '/tvoffer', ...answer })
  expect(await new QuarnelService('tv').getTVProducts()).toEqual([])
})

test('the offers of the day are asked for by the configured page', async () => {
  const phone = startPhone()
  const service = new QuarnelService('hotsite')
  expect(await service.fetchDailyOffers()).toHaveProperty('products')
  await service.fetchDailyOfferTimer()
  await service.fetchOvraDailyOffers()
  // The last request uses the configured page as its path and leaves `sitepage` empty; the others
  // send it as the query.
  expect((await phone.requests()).map(({ path, query }) => [path, query])).toEqual([
    ['/composition/defer-app/home', { sitepage: 'oferta-do-dia' }],
    ['/composition/url-app/home', { sitepage: 'oferta-do-dia' }],
    ['/composition/url-app/oferta-do-dia', { sitepage: '' }],
  ])
  await phone.breakBackEnd({ match: 'defer-app', status: 500 })
  expect(await service.fetchDailyOffers()).toEqual({})
})

test('without a configured page the request names none, or is not sent', async () => {
  const phone = startPhone({
    remoteConfigs: { features: { dailyOffer: { extras: { dailyOfferSitePage: null } } } },
  })
  const service = new QuarnelService('hotsite')
  // Without a page there is no path to ask for, so this gives an empty page and the list below
  // holds one request.
  expect(await service.fetchOvraDailyOffers()).toEqual({})
  await service.fetchDailyOffers()
  expect(await phone.requests()).toMatchObject([{ path: '/composition/defer-app/home', query: {} }])
})
