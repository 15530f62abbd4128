import { waitFor } from '@testing-library/react-native'
import { startPhone, type PhoneOptions } from '../../../testing/phone'
import { BFFApiClient, BFFService } from './offers'

const [first, second, third] = ['1291000', '1291001', '1291002'] as const

function start(options?: PhoneOptions) {
  const phone = startPhone(options)
  return { phone, service: new BFFService('home') }
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

test('asks for each product by itself and keeps the order, without those that have no cell', async () => {
  const { phone, service } = start()
  phone.shell.attribution.opn = 'YSPRIM'
  const release = phone.holdBackEnd(`productIds=${first}`)
  const cells = service.fetchProductCells([first, 'unknown', third], '77', false)
  await waitFor(async () => expect(await phone.requests()).toHaveLength(3))
  release()

  expect((await cells).map(({ prodId }) => prodId)).toEqual([first, third])
  const asked = await phone.requests()
  expect(asked[0]?.query).toMatchObject({
    productIds: first,
    sellerId: '77',
    opn: 'YSPRIM',
    c_qarvOpn: 'YSPRIM',
  })
  expect(asked[0]?.query).not.toHaveProperty('fields')
  expect(asked[0]?.query).not.toHaveProperty('preferredPaymentOption')
})

test('a product that fails is left out; when all fail, the client says so and the service has no cells', async () => {
  const { phone, service } = start()
  await phone.breakBackEnd({ match: `productIds=${second}`, status: 500 })
  expect(await service.fetchProductCells([first, second])).toHaveLength(1)
  expect(await service.fetchProductCells([second])).toEqual([])
  await expect(new BFFApiClient('home').fetchProductCells([second])).rejects.toThrow('HTTP 500')
})

test('with a callback for late products, the request waits for the first product and not for the slowest', async () => {
  jest.useFakeTimers()
  const { phone, service } = start()
  const release = phone.holdBackEnd(`productIds=${first}`)
  phone.holdBackEnd(`productIds=${second}`)
  const join = jest.fn()
  const cells = service.fetchProductCells(['unknown', first, second], null, null, '', join)
  await jest.advanceTimersByTimeAsync(5000)
  release()
  expect(await cells).toEqual([expect.objectContaining({ prodId: first })])
})

test('a product without a name is left out', async () => {
  const { phone, service } = start()
  await phone.breakBackEnd({ match: `productIds=${second}`, body: [{ prodId: second, name: null }] })
  expect(await service.fetchProductCells([first, second])).toHaveLength(1)
})

test('no ids need no request', async () => {
  const { phone, service } = start()
  expect(await service.fetchProductCells([])).toEqual([])
  expect(await new BFFApiClient('home').getProductCellsByIds([])).toEqual([])
  expect(await phone.requests()).toEqual([])
})

test('an answer about several products that is no list is a failure', async () => {
  const { phone } = start()
  await phone.breakBackEnd({ match: 'product_cells_by_ids', body: {} })
  await expect(new BFFApiClient('home').getProductCellsByIds([first, second])).rejects.toThrow('sem lista')
})

test('only a customer has favourites on offer', async () => {
  const visitor = start()
  expect(await visitor.service.fetchTopFavorites()).toEqual([])
  expect(await visitor.phone.requests()).toEqual([])

  const { service } = start({ customer: 'ana' })
  expect(await service.fetchTopFavorites()).not.toEqual([])
})

test('a customer without orders has no last order', async () => {
  const { service } = start()
  expect(await service.fetchLastOrder('7001', 'segredo-da-ana')).toHaveProperty('orderId')
  expect(await service.fetchLastOrder('7002', 'segredo-do-bruno')).toBeNull()
})

test.each([
  ['is down', { status: 500 }, 'HTTP 500'],
  ['answers no list', { body: {} }, 'sem lista'],
])('a back end that %s is a failure, not an empty list', async (_case, fault, reason) => {
  const { phone, service } = start({ customer: 'ana' })
  await phone.breakBackEnd({ match: '/', ...fault })
  await expect(service.fetchTopFavorites()).rejects.toThrow(reason)
  await expect(service.fetchLastOrder('7001', 'segredo-da-ana')).rejects.toThrow(reason)
})

test('a failed cart reaches the caller, a missing one is null', async () => {
  const { phone, service } = start({ customer: 'ana' })
  expect((await service.fetchCartInfo())?.data).toHaveProperty('orderLines')
  await phone.breakBackEnd({ match: '/cart-info', status: 503 })
  await expect(service.fetchCartInfo()).rejects.toThrow('HTTP 503')
  phone.shell.logout()
  expect(await service.fetchCartInfo()).toBeNull()
})

test('an offer is found by what the customer typed, whatever characters that has', async () => {
  const { phone } = start({ customer: 'ana' })
  await phone.breakBackEnd({ match: '/search-kelm-offer/', body: { code: 'k1' } })
  await new BFFApiClient('search').fetchKelmOfferBySearchTerm('tv 50/55?')
  const [asked] = await phone.requests()
  expect(asked).toMatchObject({
    path: expect.stringMatching(/\/search-kelm-offer\/tv%2050%2F55%3F$/),
    query: { customerId: '7001', token: 'segredo-da-ana' },
  })
})
