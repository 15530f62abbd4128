import { waitFor } from '@testing-library/react-native'
import { openProductStore } from '../../../testing/productPage'
import { startPhone } from '../../../testing/phone'
import { emitter } from '../analytics/emitter'
import { fetchProductPage } from '../loading/fetchProductPage'
import { restart } from '../store/navigation'
import { setCookie } from '../store/session/cookies'
import { createProductStore } from './pageStore'
import { loadProduct } from './loadProduct'

const diffs = [{ type: 'Cor', value: 'Azul' }]
const answer = (id: string) => ({
  id,
  product: {
    id,
    name: `Tênis ${id}`,
    skus: [
      { id: `${id}1`, diffs },
      { id: `${id}2`, diffs: [{ type: 'Cor', value: 'Preto' }] },
    ],
  },
  offers: [1, 2].map((place) => ({
    id: `o${id}${place}`,
    condition: 'NEW',
    _links: { sku: { id: `${id}${place}` } },
  })),
  pickUpStore: [],
  hasUsed: true,
  buyboxToken: `token-${id}`,
})

/** Back ends that answer for any product, some of them with an error. */
async function start() {
  const phone = startPhone()
  for (const id of ['1', '2'])
    await phone.breakBackEnd({ match: `product-and-offers-bff/${id}`, body: answer(id) })
  await phone.breakBackEnd({
    match: '/produto/',
    body: { id: '1', breadcrumb: [{ id: 'c1' }], components: { 'product.1': [] } },
  })
  return phone
}
const loaded: unknown[] = []
emitter.on('page:load', ({ detail }) =>
  loaded.push([detail.product?.name, detail.buyboxToken, detail.mainOffer?.id]),
)
beforeEach(() => loaded.splice(0))

test.each([
  ['shell', { skuId: '12', query: { sellerId: '7' } }],
  ['link', { query: { sellerId: '7', skuId: '12' } }],
])(
  'caches a product, chooses the SKU that the %s names, and loads it again after a crash',
  async (_case, opened) => {
    const phone = await start()
    const page = openProductStore({ id: '1', ...opened })
    const { params } = page.getState().nav.routes[0]!
    await page.dispatch(loadProduct(params))
    expect(loaded).toEqual([['Tênis 1', 'token-1', 'o12']])
    expect(page.getState()).toMatchObject({ product: { name: 'Tênis 1' }, page: { buyboxToken: 'token-1' } })
    const [asked] = (await phone.requests()).filter(({ path }) => path.includes('offers-bff'))
    expect(asked?.query).toMatchObject({ sellerId: '7', c_oneDayDeliveryFilter: 'false', c_prime: 'false' })

    const countRequests = async () =>
      (await phone.requests()).filter(({ path }) => path.includes('offers-bff')).length
    await page.dispatch(loadProduct(params))
    expect([await countRequests(), loaded.length]).toEqual([1, 2])
    page.dispatch(restart())
    // Any of the cached data may have caused the crash.
    const { pages, products, offers, reviews, velkor } = page.getState().entities
    expect([pages, products, offers, reviews, velkor, page.getState().quarnel]).toEqual(Array(6).fill({}))
    await page.dispatch(loadProduct(params))
    expect([await countRequests(), loaded.length]).toEqual([2, 3])
  },
)

test.each([
  ['another seller', { sellerId: '7' }, {}, 0],
  ['another region', {}, { qarvRegion: 'PE' }, 0],
  ['a subscription', {}, { c_prime: true }, 0],
  ['eleven minutes later', {}, {}, 11],
])('a cached page shows while its offers are reloaded: %s', async (_case, opened, cookies, minutes) => {
  const phone = await start()
  const shared = createProductStore()
  await openProductStore({ id: '1' }, { shared }).dispatch(loadProduct({ id: '1' }))
  const page = openProductStore({ id: '1', query: { cor: 'Preto' }, ...opened }, { shared })
  for (const [name, value] of Object.entries(cookies)) await page.dispatch(setCookie(name, value))
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000)
  await phone.breakBackEnd({
    match: 'product-and-offers-bff/1',
    body: { ...answer('1'), buyboxToken: 'new', offers: [{ ...answer('1').offers[1], salesPrice: 90 }] },
  })
  const release = phone.holdBackEnd('product-and-offers-bff/1')
  await page.dispatch(loadProduct({ id: '1' }))
  const chosen = () => page.getState().choices.get('1')
  expect([loaded.at(-1), chosen()?.mainOffer?.salesPrice]).toEqual([['Tênis 1', 'token-1', 'o12'], undefined])
  release()
  await waitFor(() => expect(page.getState().page).toMatchObject({ buyboxToken: 'new' }))
  expect(chosen()).toMatchObject({ selectedVars: { Cor: 'Preto' }, mainOffer: { salesPrice: 90 } })
  clock.mockRestore()
})

test('the late answer for one product doesn’t change the page of another', async () => {
  const phone = startPhone()
  await phone.breakBackEnd({ match: 'product-and-offers-bff/1', body: answer('1'), delay: 80 })
  await phone.breakBackEnd({ match: 'product-and-offers-bff/2', body: answer('2') })
  await phone.breakBackEnd({ match: '/produto/', body: {} })
  const shared = createProductStore()
  const [slow, quick] = ['1', '2'].map((id) => openProductStore({ id }, { shared })) as [Page, Page]
  const late = slow.dispatch(loadProduct({ id: '1' }))
  await quick.dispatch(loadProduct({ id: '2' }))
  await late
  expect(quick.getState()).toMatchObject({ product: { id: '2' }, page: { buyboxToken: 'token-2' } })
  expect(quick.getState().entities.hasUsed).toEqual({ 1: true, 2: true })
})
type Page = ReturnType<typeof openProductStore>

test('offers that were asked for another region don’t replace those of the region that the customer returns to', async () => {
  const { breakBackEnd, holdBackEnd, settled } = startPhone()
  for (const region of ['PE', 'SP']) {
    const offers = [{ id: region, condition: 'NEW', _links: { sku: { id: '11' } } }]
    await breakBackEnd({ match: `qarvRegion=${region}`, body: { ...answer('1'), offers } })
  }
  const page = openProductStore({ id: '1' })
  async function load(region: string) {
    await page.dispatch(setCookie('qarvRegion', region))
    await page.dispatch(fetchProductPage({ id: '1' }))
  }
  await load('SP')
  const late = holdBackEnd('qarvRegion=PE')
  await load('PE')
  await load('SP')
  late()
  await settled()
  expect(page.getState().entities.offers['1']).toMatchObject([{ id: 'SP' }])
})

test('a page that is closed before its product is loaded is not reported', async () => {
  const phone = await start()
  const release = phone.holdBackEnd('product-and-offers-bff/1')
  const visit = new AbortController()
  const done = openProductStore({ id: '1' }).dispatch(loadProduct({ id: '1' }, visit.signal))
  visit.abort()
  release()
  await done
  expect(loaded).toEqual([])
})

test.each([
  ['composition', 'composition', 500],
  ['place on the site', 'slugs', 500],
  ['description', 'description', 500],
])('the page shows without its %s', async (_case, match, status) => {
  const phone = startPhone()
  await phone.breakBackEnd({ match, status })
  await phone.breakBackEnd({ match: 'product-and-offers-bff', body: answer('1') })
  const page = openProductStore({ id: '1' })
  await page.dispatch(loadProduct({ id: '1' }))
  expect(loaded).toHaveLength(1)
})

test('without the product, nothing shows or is reported, until a retry succeeds', async () => {
  const phone = startPhone()
  await phone.breakBackEnd({ match: 'product-and-offers-bff', status: 404, times: 1 })
  const page = openProductStore({ id: '1' })
  await expect(page.dispatch(loadProduct({ id: '1' }))).rejects.toThrow(/Redirecionando/)
  expect([loaded, page.getState().page]).toEqual([[], undefined])
  await phone.breakBackEnd({ match: 'product-and-offers-bff', body: answer('1') })
  await page.dispatch(loadProduct({ id: '1' }))
  expect(loaded).toHaveLength(1)
})

test('deferred content is added to what is already published on the page', async () => {
  const phone = await start()
  await phone.breakBackEnd({
    match: '/url/produto/1',
    body: { immutableId: 'a', components: { top: { title: 'a' } } },
  })
  await phone.breakBackEnd({
    match: '/defer/produto/1',
    body: { immutableId: 'b', components: { shelf: { title: 'b' } }, products: { 5: { id: '5' } } },
  })
  const page = openProductStore({ id: '1' })
  await page.dispatch(loadProduct({ id: '1' }))
  await waitFor(() => expect(page.getState().products).toEqual({ 5: { id: '5' } }))
  expect(page.getState().quarnel['/produto/1']).toMatchObject({
    immutableId: ['a', 'b'],
    components: { top: { title: 'a' }, shelf: { title: 'b' } },
  })
})

test('a page doesn’t wait long for published content, and adds it when it arrives', async () => {
  const phone = await start()
  await phone.breakBackEnd({ match: '/url/produto/1', body: { components: { top: { title: 'a' } } } })
  const release = phone.holdBackEnd('composition/url/produto/1')
  const page = openProductStore({ id: '1' })
  await page.dispatch(loadProduct({ id: '1' }))
  const published = () => page.getState().quarnel['/produto/1']
  expect(published()).toMatchObject({ isLoading: true })
  release()
  await waitFor(() => expect(published()?.components).toMatchObject({ top: { title: 'a' } }))
})
