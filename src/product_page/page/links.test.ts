import { startPhone } from '../../../testing/phone'
import { productConfigurationOf } from '../config/productConfiguration'
import { deepLinkToHome, deepLinkToProduct, openFirstChapter } from '../shell/deepLinks'
import { locationOf } from '../product/location'
import { checkVelkor, formatVelkorData, validateMoreOffersParams } from '../loading/missingProduct'
import { bindAll, isEmpty } from '../config/records'
import { getRouteId } from '../publications/screens'
import {
  formatPFM,
  formatSegments,
  getQarvContext,
  navigateOnLogin,
  setAppContextParams,
} from '../customer/visit'
import { getMoreOffersUrl, getWarrantyUrl } from '../place/siteAddresses'
import { dispatchTrackingUrl, getMetrics } from '../shelves/tracking'

const productConfiguration = productConfigurationOf('pilo')

const velkor = 'http://back.ends/worlds/test/slugs/slug/url/produto/'
const configuration = {
  ...productConfiguration,
  appVersion: '3.1',
  appBuildNumber: '42',
  endpoints: { ...productConfiguration.endpoints, velkor },
}

test('a screen’s place has its parameters in order, and whatever came as an id in one piece', () => {
  const query = { opn: 'buscape', loja: configuration.brandId, condition: 'USED' }
  expect(locationOf({ routeName: 'produto', params: { id: '1/../2', query } }, configuration)).toEqual({
    pathname: '/produto/1%2F..%2F2',
    search: `?condition=USED&loja=${configuration.brandId}&opn=buscape`,
    query: { condition: 'USED', sellerId: configuration.sellerId, opn: 'BUSCAPE' },
  })
})

test('opens the app’s pages', async () => {
  const { shell } = startPhone()
  await deepLinkToHome(configuration)
  await deepLinkToProduct(configuration, { id: 123 })
  await deepLinkToProduct(configuration, { title: 'Cama & Banho', id: 123, chave: undefined })
  await openFirstChapter('https://livros.example/1.pdf', 'pilo')
  expect(shell.links).toEqual([
    'pilo://home',
    'pilo://produto/123?id=123',
    'pilo://produto/123?id=123&title=Cama%20%26%20Banho',
    'pilo://navigation/https://livros.example/1.pdf',
  ])
})

test('lets the customer log in, and hands attribution to the shell', async () => {
  const { shell } = startPhone({ customer: 'ana' })
  expect(await navigateOnLogin()).toEqual(shell.credentials())
  setAppContextParams({ chave: 'vitrine' })
  expect(shell.calls).toContainEqual({
    module: 'Navigation',
    operation: 'requestLogin',
    args: ['PRODUCT_PAGE'],
  })
  expect(shell.calls).toContainEqual({
    module: 'ShellEventManager',
    operation: 'setExternalParameters',
    args: [{ chave: 'vitrine' }, true],
  })
})

test('sends a product that is gone to the page that the slug service names', async () => {
  const phone = startPhone()
  const breadcrumb = [{ url: '/categoria/tv' }, { url: '/' }]
  await phone.breakBackEnd({ match: 'produto/1', status: 200, body: { breadcrumb } })
  await phone.breakBackEnd({ match: 'produto/2', status: 200, body: {} })
  await phone.breakBackEnd({ match: 'produto/3', status: 500 })
  await expect(checkVelkor('1', configuration)).rejects.toMatchObject({
    message: 'Produto não encontrado: Redirecionando...',
    status: 301,
    redirectLocation: '/categoria/tv',
  })
  await expect(checkVelkor('2', configuration)).rejects.toMatchObject({ redirectLocation: '/' })
  await expect(checkVelkor('3', configuration)).rejects.toMatchObject({
    message: 'Erro no velkor: Redirecionando...',
    redirectLocation: '/',
  })
  expect(formatVelkorData({ breadcrumb }).breadcrumb).toEqual([{ url: '/' }, { url: '/categoria/tv' }])
})

test('tells vendors of a press under the app’s name', async () => {
  startPhone()
  const send = jest.spyOn(globalThis, 'fetch')
  await dispatchTrackingUrl('http://back.ends/worlds/test/postal-codes/cep/01310100', configuration)
  expect(send.mock.calls[0]?.[1]?.headers).toMatchObject({ 'User-Agent': 'pilo-android-3.1-42' })
})

test('finds the composition of the current screen', () => {
  const routes = { '/produto/1': 'a', '/home': 'b', '/produto/9': 'c' }
  const screen = (routeName: string, params: object) => ({ navigation: { state: { routeName, params } } })
  expect(getRouteId(screen('produto', { id: '1' }), routes)).toBe('a')
  expect(getRouteId(screen('avaliacoes', { path: '/home' }), routes)).toBe('b')
  expect(getRouteId({ location: { pathname: '/produto/9' } }, routes)).toBe('c')
  const bare = { state: { routeName: 'produto' } }
  expect(getRouteId({ navigation: bare, location: { pathname: '/home' } }, routes)).toBe('b')
  expect(getRouteId({}, routes)).toBeUndefined()
})

test('describes the visit', () => {
  const cookies = { 'QARV-SID': 's1', qarvOpn: 'X' }
  expect(getQarvContext({ buyboxToken: 't' }, { cookies }, configuration)).toMatchObject({
    brand: 'pilo',
    deviceType: 'APP',
    SID: 's1',
    opn: 'X',
    salesSolution: 'APP',
    buyboxToken: 't',
  })
  const origin = { pfm_type: 'busca', pfm_page: 'tv', pfm_pos: '1' }
  expect(formatPFM(origin)).toEqual({ pfm: 'busca|tv||1|' })
  expect(formatPFM({ ...origin, pfm_type: undefined })).toEqual({ pfm: '' })
  expect(formatSegments('a%3D%2Cb')).toEqual({ sgs: 'a:a|b:b' })
  expect(formatSegments()).toEqual({})
  expect(getMetrics('adobe,newAdobe')).toEqual({
    cage: true,
    cage1: true,
    cage2: true,
    adobe: false,
    perimeterx: true,
    events: true,
    newAdobe: true,
  })
})

test('addresses the pages beside the product’s', () => {
  const offer = { id: 'o1', condition: 'NEW', _links: { sku: { id: '7' } } }
  expect(getMoreOffersUrl('1', offer, { opn: 'X' }, true, true, 'o1')).toBe(
    '/parceiros/1?opn=X&tab=used&offerId=o1&productSku=7',
  )
  expect(getMoreOffersUrl('1', offer, {}, true, false)).toBe('/parceiros/1?productSku=7')
  expect(getWarrantyUrl({ product: { id: '1', exclusivePrime: false }, offer, extra: [], sfs: true })).toBe(
    '/garantia/1?productId=1&condition=NEW&productSku=7&buyboxToken=&buyboxField=&offerType=' +
      '&isExclusivePrime=false&offerId=o1&sfs=true',
  )
  expect(() => validateMoreOffersParams({ id: '1' }, { query: { codItemFusion: '7' } })).not.toThrow()
  expect(() => validateMoreOffersParams({ id: '1' }, {})).toThrow('Missing productSku')
})

test('binds methods, and tells empty records from lists', () => {
  const counter: { count: number; add: () => number } = {
    count: 0,
    add() {
      return ++this.count
    },
  }
  bindAll(counter, ['add'])
  expect(['a', 'b'].map(counter.add)).toEqual([1, 2])
  expect([{}, { a: 1 }, [], null, ''].map(isEmpty)).toEqual([true, false, false, false, false])
})
