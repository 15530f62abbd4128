/*
 * Checks the offers store against a simulated phone and back end: how pages are joined, how the
 * codes on the device mark the offers, and when an activation goes out as a request. Each test
 * starts a phone of its own and then builds stores that share this phone's storage. Answers are
 * set up before the call that needs them, and the results are read from the store, the storage or
 * the recorded requests.
 */
import { startPhone, world } from '../../../../testing/phone'
import { KelmOffersStore } from './KelmOffersStore'

const listOf = (customerId: string) => `@SelectedOffer:selectedList-${customerId}`
const offer = (code: string, segments?: string[]) => ({ code, segments, eans: ['789'] })

function startStore() {
  const phone = startPhone({ brand: 'ovra' })
  phone.shell.login('ana')
  const store = new KelmOffersStore({ offers_with_facets_endpoint: `${world}/store-offers/offer` })
  return { ...phone, store }
}
const codes = (store: KelmOffersStore) => store.offers.map(({ code }) => code)

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('reads all pages, marks what the device remembers, and knows what is meant for the customer', async () => {
  const { store, shell, breakBackEnd, requests } = startStore()
  // The list must be there before the fetch, since `fetchOffers` marks the offers by it. It holds
  // only 'b'.
  shell.storage[listOf('7001')] = '["b"]'
  const pages = [[offer('a', ['s-casa'])], [offer('b', ['s-pet'])], [offer('c')]]
  await breakBackEnd({ match: '/store-offers/offer', body: { content: pages[0], totalPages: 3 } })
  await breakBackEnd({ match: 'page=1', body: { content: pages[1] } })
  await breakBackEnd({ match: 'page=2', body: { content: pages[2] } })
  await store.fetchOffers()
  expect(codes(store)).toEqual(['a', 'b', 'c'])
  expect(store.activatedOffers).toEqual([{ code: 'b', segments: ['s-pet'], activated: true }])
  // 'b' is for another segment, and 'c' has no segment list, so it is left out with a warning.
  expect(store.userOffers.map(({ code }) => code)).toEqual(['a'])
  const asked = (await requests()).filter(({ path }) => path === '/store-offers/offer')
  expect(asked.map(({ query }) => query)).toEqual([
    { segments: 'AppOvra', size: '200' },
    { segments: 'AppOvra', size: '200', page: '1' },
    { segments: 'AppOvra', size: '200', page: '2' },
  ])
})

test('keeps the first page where another fails, and fails without a list', async () => {
  const { store, breakBackEnd } = startStore()
  await breakBackEnd({ match: '/store-offers/offer', body: { content: [offer('a')], totalPages: 3 } })
  // One failing page is enough to drop all further ones, so 'a' stands in the result once.
  await breakBackEnd({ match: 'page=2', status: 503 })
  await store.fetchOffers()
  expect(codes(store)).toEqual(['a'])
  await breakBackEnd({ match: '/store-offers/offer', body: { content: 'a' } })
  await expect(store.fetchOffers()).rejects.toThrow('Retorno da API de offers inválido')
})

test('several buttons write into one list, which holds the newest 200', async () => {
  const { shell, store } = startStore()
  const known = Array.from({ length: 199 }, (_, index) => `old ${index}`)
  shell.storage[listOf('7001')] = JSON.stringify(known)
  const other = new KelmOffersStore()
  // Adding 'a' makes 200 codes, 'b' makes 201, so 'old 0' falls out. The second 'a' is found in
  // the list and changes nothing.
  await Promise.all([
    store.saveActivatedOffer('a'),
    other.saveActivatedOffer('b'),
    store.saveActivatedOffer('a'),
  ])
  expect(JSON.parse(shell.storage[listOf('7001')]!)).toEqual([...known.slice(1), 'a', 'b'])

  shell.login('bruno')
  // Without remote activation the call succeeds at once and stores nothing, so Bruno's list stays
  // empty.
  await store.activateOffer('c')
  await store.fetchOffers()
  expect(store.activatedOfferCodes).toEqual([])
})

test('activates without a request only where the back end has no part in it', async () => {
  const { requests } = startStore()
  expect(await new KelmOffersStore().activateOffer('a')).toEqual({ success: true })
  expect(await new KelmOffersStore({ remote_offer_activation_enabled: 'false' }).activateOffer('a')).toEqual({
    success: true,
  })
  expect((await requests()).filter(({ method }) => method === 'POST')).toEqual([])
  const remote = new KelmOffersStore({
    remote_offer_activation_enabled: 'true',
    activation_offer_endpoint: `${world}/store-offers/activation`,
  })
  // This message comes from the `catch`, so the request ended in a thrown failure. An answer
  // without data would give the other message.
  expect(await remote.activateOffer('unknown')).toEqual({ success: false, message: 'Falha interna.' })
})
