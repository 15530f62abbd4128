import { startPhone } from '../../../testing/phone'
import type { OfferRecord } from '../../offers'
import { productConfigurationOf } from '../config/productConfiguration'
import { stackOf } from '../store/navigation'
import { analyticsMiddleware } from './analyticsMiddleware'
import type { createPageLoadBody } from './pageBodies'
import type { PageFacts } from './pageFacts'
import { createPageLoadState } from './pageLoadState'
import { trackingListeners } from './trackingListeners'

const offerOf = (id: string, name: string, more: Partial<OfferRecord> = {}): OfferRecord => ({
  id,
  condition: 'NEW',
  currency: 'BRL',
  salesPrice: 1990.5,
  qarvEntregas: 1,
  stamps: { freight: ['RP_PRIME'] },
  _embedded: { seller: { id: name, name } },
  _links: { sku: { id: `sku-${id}` } },
  ...more,
})
const own = offerOf('A', 'QARV')
const product = {
  id: '1',
  name: 'Mesa, 4 lugares',
  skus: ['s1'],
  category: { breadcrumb: ['Casa', 'Sala de Jantar'].map((name, index) => ({ id: `c${index}`, name })) },
  attributes: [{ properties: [{ name: 'Marca', value: 'Nogal' }] }],
  sellerTypeClassification: 'MIXED' as const,
  saleClassification: '1P',
  isFashionItem: false,
  exclusivePrime: false,
  digital: false,
}
type PageLoad = Parameters<typeof createPageLoadState>[0]
const bodyOf = (offers: OfferRecord[], more: Partial<PageLoad> = {}): PageLoad => ({
  product,
  offers,
  project: { brand: 'pilo' } as ReturnType<typeof createPageLoadBody>['project'],
  mainOffer: offers[0] ?? null,
  hasUsed: false,
  buyboxToken: 'smart-1',
  analytics: { pfm: 'busca' },
  qarvSid: 'sid',
  qarvEPar: '',
  qarvChave: '',
  qarvUid: '',
  ...more,
})

let warnings: jest.SpyInstance
beforeEach(() => {
  warnings = jest.spyOn(console, 'warn').mockImplementation()
})
afterEach(() => warnings.mockRestore())

test('the labels of a loaded page', () => {
  expect(createPageLoadState(bodyOf([own, offerOf('B', 'Loja X')]))).toEqual({
    prodView: '1',
    tipoPagina: 'Produto',
    nomeProduto: 'Mesa, 4 lugares',
    qtdOfertas: 2,
    plataforma: 'react-native',
    infosMarketplaceProd: 'B2C|Misto B2C|Pilostra',
    idDepartamentos: 'c1|c0|',
    '&&products':
      ';1;;;;eVar17=sku-A|eVar25=Mesa 4 lugares|eVar80=1990.5|eVar96=Nogal|eVar97=1P|eVar101=2#2 ou Mais Sellers' +
      '|eVar102=SKU Unico|eVar121=Disponivel|eVar162=SIM|eVar166=1|eVar195=BR',
    '&&pageName': 'PILO:sala_de_jantar:casa:1',
    seloPrime: 'SIM',
    sellersDisponiveis: '1P e Seller 3P',
    condicoesDisponiveis: 'Novo',
    sellerBuyBox: '1P',
    condicaoBuyBox: 'Novo',
    qarvSid: 'sid',
    qarvEpar: '',
    qarvChave: '',
    qarvUid: '',
    mainOfferId: 'A',
    offersId: '1|A,2|B',
    pfm: 'busca',
  })
})

test('a product without offers is reported as sold out', () => {
  const state = createPageLoadState(bodyOf([]))
  expect(state).toMatchObject({
    qtdOfertas: 0,
    infosMarketplaceProd: 'Marketplace|Misto Marketplace|',
    sellersDisponiveis: 'Sem estoque',
    condicoesDisponiveis: 'Sem estoque',
    sellerBuyBox: 'Sem estoque',
    condicaoBuyBox: 'Sem estoque',
    offersId: '',
  })
  expect(state['&&products']).toMatch(
    /eVar17=s1\|.*eVar101=0#Nenhum Seller\|eVar102=Sem estoque\|.*=SEM ESTOQUE/,
  )
})

test('a seller whose name occurs in a name counted before is skipped', () => {
  const state = createPageLoadState(bodyOf([offerOf('A', 'Loja Xis'), offerOf('B', 'Loja X')]))
  expect(state['&&products']).toContain('eVar101=1#1 Seller|')
})

test('missing data omits only the labels that need it', () => {
  const state = createPageLoadState(bodyOf([{ ...own, condition: undefined, stamps: undefined }]))
  expect(state).toMatchObject({ sellerBuyBox: '1P', nomeProduto: 'Mesa, 4 lugares' })
  for (const label of ['seloPrime', 'condicaoBuyBox', 'condicoesDisponiveis'])
    expect(state).not.toHaveProperty(label)
})

const configuration = productConfigurationOf('pilo')
const state: PageFacts = {
  nav: stackOf('produto', { id: '1' }),
  configuration,
  session: {},
  product,
  entities: { products: { 1: product }, offers: { 1: [own, offerOf('B', 'Loja X')] }, mainOffer: { 1: 'A' } },
}
const quote = {
  id: 'f1',
  cep: '01310100',
  origin: 'produto',
  SFS: false,
  options: [{ id: 'FAST', default: 1 }],
}
const store = { id: '1', name: 'Paulista', canPickUpInStore: true, address: { zipCode: '01310-100' } }
const place = { name: 'Paulista', cep: '01310-100' }

test.each<[string, unknown, string[][]]>([
  [
    'LOAD_PAGE_FINISH',
    undefined,
    [
      ['trackState', 'page:load'],
      ['sendNotification', 'sku:select'],
    ],
  ],
  ['SELECT_SKU', own, [['sendNotification', 'sku:select']]],
  ['FETCH_FREIGHT_SUCCESS', { offer: 'B', freight: quote }, []],
  ['FETCH_FREIGHT_FAILURE', { offer: 'A', freight: { cep: '1' } }, [['trackAction', 'freight:error']]],
])('%s reaches the shell once', (type, payload, expected) => {
  expect(heard(type, payload).map(({ operation, args }) => [operation, args[0]])).toEqual(expected)
})

test.each<[string, unknown, unknown[][]]>([
  [
    'SET_EXPERIMENT',
    { id: 'CAT_026_MOREOF', version: 'NEW' },
    [['experiment:exposure', { ab_test: 'CAT_026_MOREOF:NEW' }]],
  ],
  [
    'FETCH_FREIGHT_SUCCESS',
    { offer: 'A', freight: quote },
    [
      [
        'freight:calculate',
        {
          id: 'f1',
          sfs: false,
          cep: '01310100',
          origin: 'produto',
          type: 'FAST',
          GACustom: expect.objectContaining({ cd33: 'f1' }) as unknown,
        },
      ],
    ],
  ],
  [
    'FETCH_STORE_SUCCESS',
    { cep: '01310100', result: [store] },
    [
      ['pickupStore:search', { detail: { cep: '01310100', stores: [place], total: 1 } }],
      ['hasShipFromStore', { detail: true }],
    ],
  ],
  ['SELECT_STORE', store, [['pickupStore:select', { detail: place }]]],
])('%s is tracked', (type, payload, expected) => {
  expect(heard(type, payload).map(({ args }) => args)).toEqual(expected)
})

/** What an action sends to the shell's analytics after two pages have registered the listeners. */
function heard(type: string, payload: unknown) {
  jest.spyOn(console, 'log').mockImplementation()
  const { shell } = startPhone()
  trackingListeners()
  trackingListeners()
  analyticsMiddleware({ getState: () => state, dispatch: jest.fn() })(jest.fn())({ type, payload })
  return shell.calls
}
