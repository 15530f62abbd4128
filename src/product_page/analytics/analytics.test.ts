import { startPhone } from '../../../testing/phone'
import { productConfigurationOf } from '../config/productConfiguration'
import { stackOf } from '../store/navigation'
import { analyticsMiddleware } from './analyticsMiddleware'
import { emitter, type PageEvents } from './emitter'
import { freightCalculate } from './freightCalculate'
import { getGACustomFreight } from './freightDimensions'
import type { PageFacts } from './pageFacts'
import { getGACustomProduct } from './productDimensions'

const configuration = productConfigurationOf('pilo')
const seller = (name: string, id = name) => ({ _embedded: { seller: { id, name } } })
const main = {
  id: 'o1',
  ...seller('QARV', configuration.sellerId),
  _links: { sku: { id: 's1' } },
  salesPrice: 100,
  currency: 'BRL',
  stockWarning: 3,
  qarvEntregas: 1,
  stamps: { freight: ['RP_PRIME'] },
  paymentOptions: {
    BOLETO: { price: 95 },
    CARTAO_VISA: {
      price: 100,
      installments: [
        { quantity: 1, value: 100, total: 100 },
        { quantity: 10, value: 11, total: 110 },
      ],
      cashback: { value: 5 },
    },
  },
}
const ofStore = { id: 'o9', ...seller('Loja Paulista') }
const product = {
  id: '1',
  name: 'Tênis',
  skus: ['s1'],
  category: {
    breadcrumb: ['Moda', 'Calçados', 'Tênis/Botas/Sandálias', 'Corrida'].map((name, index) => ({
      id: `c${index}`,
      name,
    })),
  },
  attributes: [{ properties: [{ name: 'Marca', value: 'Passo' }] }],
  rating: { average: 4, reviews: 12 },
  sellerTypeClassification: 'MIXED' as const,
  isFashionItem: true,
  exclusivePrime: false,
  digital: false,
}
const entities: NonNullable<PageFacts['entities']> = {
  products: { 1: product },
  offers: { 1: [main, { id: 'o2', ...seller('Outra') }] },
  mainOffer: { 1: 'o1' },
}
const context = { c_qarvSid: 'sessao', c_qarvChave: 'verao' }
const state: PageFacts = {
  nav: stackOf('produto', { id: '1', context, query: { pfm_type: 'busca', pfm_page: 'tenis' } }),
  configuration,
  session: { cookies: { 'QARV-SID': 'sid-1' } },
  product,
  entities,
}

const names: (keyof PageEvents)[] = [
  'page:load',
  'sku:select',
  'experiment:exposure',
  'freight:calculate',
  'freight:error',
  'bookauthor:show',
  'pickupStore:search',
  'pickupStore:error',
  'pickupStore:select',
  'hasPickUpStore',
]
let events: [string, unknown][] = []
for (const name of names) emitter.on(name, ({ detail }) => events.push([name, detail]))

let warnings: jest.SpyInstance
beforeEach(() => {
  warnings = jest.spyOn(console, 'warn').mockImplementation()
})
afterEach(() => warnings.mockRestore())

/** The events that an action emits before it reaches the reducers. */
function reported(facts: PageFacts, type: string, payload?: unknown) {
  events = []
  const next = jest.fn(() => [...events])
  const action = { type, payload }
  const before = analyticsMiddleware({ getState: () => facts, dispatch: jest.fn() })(next)(action)
  expect(next).toHaveBeenCalledWith(action)
  expect(before).toEqual(events)
  return events
}

test('a loaded page reports itself and its offer', () => {
  const [load, select] = reported(state, 'LOAD_PAGE_FINISH')
  expect(load).toMatchObject([
    'page:load',
    {
      page: { qarvsid: 'sid-1', breadCrumb: [], storeInStore: false },
      project: { brand: 'pilo', librato: null, side: 'client', version: configuration.version },
      offers: [{ id: 'o1' }, { id: 'o2' }],
      mainOffer: { id: 'o1' },
      variations: {},
      qarvSid: 'sessao',
      qarvChave: 'verao',
      qarvEPar: '',
    },
  ])
  expect(select).toMatchObject(['sku:select', { id: '1', offer: { id: 'o1' }, GACustom: { cd63: 100 } }])
})

test.each([
  ['no offer', {}, 'LOAD_PAGE_FINISH', undefined],
  ['no offer, on a choice', {}, 'SELECT_SKU', null],
  ['only offers of stores', { pickUpStoreOffers: { 1: { result: [ofStore] } } }, 'LOAD_PAGE_FINISH', ofStore],
])('the offer reported for a product with %s', (_case, entities, type, offer) => {
  const select = reported({ ...state, entities }, type).find(([name]) => name === 'sku:select')
  expect(select && (select[1] as PageEvents['sku:select']).offer).toEqual(offer)
})

const stores = [{ id: '1', name: 'Paulista', address: { zipCode: '01310-100' } }, { id: '2' }]
const quote = { id: 'f1', cep: '01310100' }
test.each<[string, unknown, unknown[]]>([
  [
    'SET_EXPERIMENT',
    { id: 'CAT_1', version: 'NEW' },
    [['experiment:exposure', { project: 'product-page', experimentId: 'CAT_1', variant: 'NEW' }]],
  ],
  ['SHOW_BOOK_AUTHOR', 'Clarice', [['bookauthor:show', 'Clarice']]],
  [
    'FETCH_STORE_SUCCESS',
    { cep: '01310100', result: stores },
    [
      [
        'pickupStore:search',
        { cep: '01310100', stores: [{ name: 'Paulista', cep: '01310-100' }, {}], total: 2 },
      ],
      ['hasPickUpStore', false],
    ],
  ],
  ['SELECT_STORE', stores[0], [['pickupStore:select', { name: 'Paulista', cep: '01310-100' }]]],
  ['FETCH_STORE_ERROR', { err: { body: { stores: [] } } }, [['pickupStore:error', { stores: [], total: 0 }]]],
  ['FETCH_STORE_ERROR', { err: new Error('sem rede') }, []],
  ['constructor', undefined, []],
])('the events of %s with %j', (type, payload, expected) => {
  expect(reported(state, type, payload)).toEqual(expected)
  expect(warnings).not.toHaveBeenCalled()
})

test('reports freight quotes from the product screen only', () => {
  const payload = { id: 'k', offer: 'o2', freight: quote }
  const [report] = reported(state, 'FETCH_FREIGHT_SUCCESS', payload)
  expect(report).toMatchObject([
    'freight:calculate',
    { offer: { id: 'o2' }, mainOffer: { id: 'o1' }, context },
  ])
  expect(reported(state, 'FETCH_FREIGHT_FAILURE', payload)).toMatchObject([
    ['freight:error', { response: {} }],
  ])
  const other = { ...state, nav: stackOf('parcelamento', { id: '1' }) }
  expect(reported(other, 'FETCH_FREIGHT_SUCCESS', payload)).toEqual([])
})

test('opening the dialogs about used and rewrapped products is logged in the shell', () => {
  const { shell } = startPhone()
  for (const id of ['modal-used', 'modal-cep']) reported(state, 'SHOW_MODAL', { id })
  expect(shell.calls).toEqual([{ module: 'Analytics', operation: 'logEvent', args: ['showModal:used', {}] }])
})

test('the dimensions of a product', () => {
  expect(getGACustomProduct(entities, '1', configuration, 'busca|tenis')).toEqual({
    cd7: 'busca|tenis',
    cd14: 'Pilostra',
    cd27: 'Com Estoque',
    cd34: 'B2C',
    cd35: 'Misto B2C',
    cd37: 'BR',
    cd45: 'Passo',
    cd46: '4.0',
    cd47: '12',
    cd55: configuration.sellerId,
    cd57: 'NÃO',
    cd58: '2',
    cd59: '2 ou Mais Sellers',
    cd63: 100,
    cd65: 'SIM',
    cd70: undefined,
    cd74: 'c3/c2/c1',
    cd75: 'Corrida/Tênis|Botas/Sandálias/Calçados',
    cd85: 'BOLETO:95|95(1)|0,CARTAO_VISA:100|110(10)|5',
    cd88: 'SIM',
    cd94: 'SIM',
    cd113: '2',
    cd119: 's1',
    cd126: 95,
    cd128: 'c3/c2/c1',
    cm30: '4.0',
    cm31: 3,
  })
})

test('missing data omits only the dimensions that need it', () => {
  const custom = getGACustomProduct({}, '1', configuration)
  expect(custom).toMatchObject({ cd27: 'Sem Estoque', cd59: 'Nenhum Seller', cd35: null, cd46: null })
  expect(custom).not.toHaveProperty('cd74')
  expect(warnings).toHaveBeenCalledWith('Error ====> ga-tracking.categories', expect.any(String))
})

test.each([
  [0, 'Automático'],
  ['', 'Automático'],
  [1, 'Manual'],
  [undefined, 'Manual'],
])('a quote whose `typed` is %j', (typed, cd79) => {
  const options = [
    { id: 'CONVENTIONAL', price: 9.9, eta: { businessDays: 2 } },
    { id: 'FAST', price: 20 },
  ]
  expect(getGACustomFreight({ ...quote, typed, options, message: 'ok', origin: 'produto' })).toEqual({
    cd32: '01310100',
    cd33: 'f1',
    cd79,
    cd96: 'tp:produto|te:CONVENTIONAL|fv:9.9|fp:2:0,tp:produto|te:FAST|fv:20|fp:0:0',
    cd99: 'ok',
  })
})

test('a quote’s report tells whether the current customer subscribes, not who opened the page', () => {
  const visit = { c_prime: 'true', c_qarvSid: 'sessao' }
  const later = {
    ...state,
    nav: stackOf('produto', { id: '1', context: visit }),
    session: { cookies: { c_prime: 'false' } },
  }
  const [[, body] = []] = reported(later, 'FETCH_FREIGHT_SUCCESS', { freight: quote })
  expect(body).toMatchObject({ context: { c_prime: 'false', c_qarvSid: 'sessao' } })
})

test('the event collector is told of a quote that was shown', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  const phone = startPhone()
  const [[, body] = []] = reported(state, 'FETCH_FREIGHT_SUCCESS', { freight: quote })
  freightCalculate(body as PageEvents['freight:calculate'])
  freightCalculate({ ...(body as PageEvents['freight:calculate']), freight: {}, context: {} })
  await new Promise((resolve) => setTimeout(resolve, 20))
  const path = '/events/event/freight/visualization'
  const event = { id: expect.stringMatching(/^\d+$/) as string, brand: 'pilo', data: { origin: 'catalog' } }
  expect(await phone.requests()).toEqual(
    expect.arrayContaining([
      { method: 'POST', path, query: context, body: { ...event, references: { freightId: 'f1' } } },
      { method: 'POST', path, query: {}, body: { ...event, references: {} } },
    ]),
  )
})
