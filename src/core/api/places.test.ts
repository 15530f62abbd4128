import { startPhone } from '../../../testing/phone'
import { UserHistoryService } from './history'
import { BFFServiceV3 } from './places'
import { StoreService } from './stores'

const paulista = { latitude: -23.5587, longitude: -46.6602 }
const defaultError = { status: 400, title: 'Falha ao carregar' }

/** The last request's path and query, without the context values that the shell adds. */
async function lastRequest(phone: ReturnType<typeof startPhone>) {
  const { path = '', query = {} } = (await phone.requests()).at(-1) ?? {}
  const own = Object.entries(query).filter(([name]) => !/^c_|^preferredFreight/.test(name))
  return [path, Object.fromEntries(own)]
}

test('walks the directory of local sellers, from the state to the seller', async () => {
  const phone = startPhone()
  const places = new BFFServiceV3('hotsite')
  expect(await places.fetchLocalSellersStates()).toContainEqual({ id: 'SP', name: 'São Paulo' })
  expect(await places.fetchLocalSellersCities('SP')).toContainEqual({ id: 'Campinas', name: 'Campinas' })
  const [category] = (await places.fetchLocalSellersCategories('SP', 'São Paulo')) ?? []
  expect(await lastRequest(phone)).toEqual([
    '/places/seller/states/SP/cities/S%C3%A3o%20Paulo/categories',
    {},
  ])
  const sellers = await places.fetchLocalSellers('SP', 'São Paulo', category?.id ?? '')
  expect(sellers).toContainEqual(expect.objectContaining({ name: 'Loja Oficial' }))
  await phone.breakBackEnd({ match: '/seller', status: 500, times: 1 })
  expect(await places.fetchLocalSellersStates()).toBeNull()
  await phone.breakBackEnd({ match: '/seller', body: {} })
  expect(await places.fetchLocalSellersStates()).toBeUndefined()
})

test('asks for the stores near a place with the filled filters only', async () => {
  const phone = startPhone()
  const answer = await new BFFServiceV3('kelmStore').fetchStoresData({ ...paulista, limit: 0, contract: '' })
  expect(answer).toMatchObject({ success: true, stores: { 0: { id: '501' } } })
  expect(await lastRequest(phone)).toEqual([
    '/places/store',
    { lat: '-23.5587', long: '-46.6602', features: 'fennu' },
  ])
})

test.each([
  ['no store there', { status: 404 }, { status: 404, isEmpty: true, title: 'ops! nenhuma loja encontrada' }],
  ['another failure', { status: 500 }, defaultError],
  ['a garbled answer', { body: '<html>' }, defaultError],
])('the result for a list of stores: %s', async (_case, fault, error) => {
  const phone = startPhone()
  await phone.breakBackEnd({ match: '/store', ...fault })
  const answer = await new BFFServiceV3('kelmStore').fetchStoresData({ ...paulista, defaultError })
  expect(answer).toMatchObject({ success: false, error })
})

test.each([
  ['not ready yet', { status: 202 }, { isEmpty: false }],
  ['nothing in it', { body: { id: '501' } }, { isEmpty: true, title: 'ops! nenhum produto encontrado' }],
  ['a broken back end', { status: 500 }, { status: 500, isEmpty: false }],
  ['another failure', { status: 404 }, defaultError],
])('the result for a single store: %s', async (_case, fault, error) => {
  const phone = startPhone()
  await phone.breakBackEnd({ match: '/store', ...fault })
  const answer = await new BFFServiceV3('kelmStore').fetchStoreData({ sellerStoreId: '501', defaultError })
  expect(answer).toEqual({ success: false, error: expect.objectContaining(error) as object })
})

test('a simulated failure rejects for the list, and gives the default error for a single store', async () => {
  startPhone()
  const places = new BFFServiceV3('kelmStore')
  await expect(places.fetchStoresData({ mockError: true })).rejects.toThrow('fetchStoresData mock')
  expect(await places.fetchStoreData({ mockError: true, defaultError })).toEqual({
    success: false,
    error: defaultError,
  })
})

test("reads a store's shelf by its id, or by a ready link without further parameters", async () => {
  const phone = startPhone()
  const places = new BFFServiceV3('kelmStore')
  const shelf = { isShelf: true, sellerStoreId: '502', sellerId: '5293', limit: 2, offset: 0, tag: 'limpeza' }
  expect(await places.fetchStoreData(shelf)).toMatchObject({ success: true, products: [{}, {}] })
  const read = ['/places/store/502/shelf', { sellerId: '5293', limit: '2', tag: 'limpeza' }]
  expect(await lastRequest(phone)).toEqual(read)
  for (const start of ['', 'http://back.ends/worlds/test/places']) {
    const link = `${start}/store/501/shelf?tag=chocolates`
    expect(await places.fetchStoreData({ ...shelf, link })).toMatchObject({ success: true, id: '501' })
    expect(await lastRequest(phone)).toEqual(['/places/store/501/shelf', { tag: 'chocolates' }])
  }
})

test('sends its API key to its own server only, whatever the link', async () => {
  const remoteConfigs = { sharedFeatures: { bffApiClientV3: { apiKey: 'chave' } } }
  startPhone({ remoteConfigs })
  const send = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{}'))
  const keyFor = async (link: string) => {
    await new BFFServiceV3('kelmStore').fetchStoreData({ link })
    return new Headers(send.mock.lastCall?.[1]?.headers).get('Authorization')
  }
  expect(await keyFor('http://back.ends/worlds/test/places/store/501')).toBe('Basic chave')
  expect(await keyFor('http://other.example/store/501')).toBeNull()
  expect(await keyFor('http://back.ends@other.example/store/501')).toBeNull()
})

test('a store that a customer looked at is among the last viewed ones', async () => {
  startPhone()
  await new UserHistoryService('kelmStore').addStore('7002', '503', '5293')
  const viewed = await new BFFServiceV3('kelmStore').fetchLastViewedStores({
    customerId: '7002',
    ...paulista,
  })
  expect(viewed?.lastViews?.map(({ name }) => name)).toEqual(['Loja Pinheiros'])
})

test('lists pick-up stores within 30 km, thirty at a time', async () => {
  const phone = startPhone()
  const stores = new StoreService('kelmStore')
  expect(await stores.getStoresByLatLong(paulista)).toMatchObject({ total: 5 })
  expect(await lastRequest(phone)).toEqual([
    '/stores/store/category-navigation',
    { latitude: '-23.5587', longitude: '-46.6602', page: '1', limit: '30', radius: '30000' },
  ])
  expect(await stores.getStoresBySellerStoreId('504')).toMatchObject({ stores: [{ name: 'Loja Santana' }] })
  expect(await lastRequest(phone)).toEqual([
    '/stores/store',
    { type: 'PICK_UP_IN_STORE', sellerStoreId: '504' },
  ])
})
