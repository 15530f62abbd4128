/*
 * Runs the tracking functions against a test phone and compares the native calls they cause, down
 * to module, operation and arguments. The large table holds one case per function or variant. The
 * tests after it cover what a table of single calls can't: the time gate, failures of the shell,
 * and the helpers that only build texts.
 */
import { startPhone } from '../../../testing/phone'
import {
  adobeProductParam,
  formatStringToActionEvent,
  getPfmParamsDailyOffer,
  logAnalyticsActionEvent,
  logAnalyticsEventOnActivateCoupon,
  logAnalyticsEventOnHomeLoad,
  logAnalyticsEventOnPageLoad,
  logAnalyticsEventOnPressHotsite,
  logAnalyticsEventOnPressMenuItem,
  logAnalyticsSelectEvent,
  logMenuScreen,
  logTinderEvent,
  pfmParams,
  setupSearchSuggestionsData,
  trackAppsFlyerEventViewProductList,
  trackGAEvent,
  trackGAImpressionsPaginationEvent,
  trackGASearchImpressions,
} from '.'

/**
 * A product with each tracked field filled in. Its name holds a quotation mark, which the reports
 * pass on unchanged, and its price is in Brazilian notation.
 */
const product = {
  prodId: '129',
  productSku: '130',
  name: 'Smart TV 50"',
  price: 'R$ 1.299,90',
  categorySlug: 'tv',
}
/**
 * Builds an expected call in the flat form that the table's test compares: module, operation, then
 * the arguments.
 */
const state = (name: string, data: object) => ['ShellAnalytics', 'trackState', name, data]
const event = (name: string, params: object) => ['ShellAnalytics', 'logEvent', name, params]
const action = (name: string, data: object) => ['Analytics', 'trackADBAction', name, data]

// A row holds its title, the action, and the complete list of calls in order; a call too many or
// in the wrong order fails it.
test.each<[string, () => unknown, unknown[][]]>([
  [
    'the home page',
    () => logAnalyticsEventOnHomeLoad('pilo'),
    [
      event('HOME_VIEW', {}),
      state('PILO:Home', { v35: 'Home', Channel: 'Home', pageName: 'PILO:Home', tipoPagina: 'Home' }),
    ],
  ],
  [
    'the home page of no brand',
    () => logAnalyticsEventOnHomeLoad(undefined),
    [
      event('HOME_VIEW', {}),
      state('APP?:Home', expect.objectContaining({ pageName: 'OVRA:Home' }) as object),
    ],
  ],
  [
    'a menu item, of whose blanks only the first becomes "_"',
    () => logAnalyticsEventOnPressMenuItem({ title: 'Cama Mesa é Banho' }, 'pilo', '/cama'),
    [
      event('DEPARTMENT_VIEW', { title: 'Cama_Mesa e Banho', url: '/cama' }),
      state('PILO:ListaDepartamentos:Cama_Mesa e Banho', { 'a.p35': 'linha', 'a.v35': 'linha' }),
    ],
  ],
  [
    'a hotsite by the title of its banner',
    () => logAnalyticsEventOnPressHotsite({ title: 'Casa', titleBanner: 'Semana da Casa' }, 'teka', '/casa'),
    [
      event('HOTSITE_VIEW', { title: 'Semana da Casa', url: '/casa' }),
      state('TEKA:Hotsite:Semana da Casa', { 'a.p35': 'Hotsite', 'a.v35': 'Hotsite' }),
    ],
  ],
  [
    'search suggestions',
    () => setupSearchSuggestionsData('ovra', ['tv', 'sofá'], []),
    [
      state('OVRA:BuscaInterna', {
        tipoPagina: 'Busca',
        '&&pageName': 'OVRA:BuscaInterna',
        buscasRecentes: 'tv,sofá',
        maisBuscados: '',
      }),
    ],
  ],
  [
    'an activated coupon',
    () => logAnalyticsEventOnActivateCoupon('VOLTE30', 'vrun'),
    [action('VRUN:ComponenteAtivacaoCupom', { cupom: { coupon: 'VOLTE30' } })],
  ],
  [
    'an action without data',
    () => logAnalyticsActionEvent('pilo', 'Video', 'Playing'),
    [action('PILO:Video:Playing', {})],
  ],
  [
    'a choice',
    () => logAnalyticsSelectEvent('pilo', 'Departamento', 'filtro', 'Azul'),
    [state('PILO:Departamento:filtro', { selected: 'Azul', '&&pageName': 'PILO:Departamento:filtro' })],
  ],
  [
    'a product of a deck, alone or among others',
    () => {
      // One product or a list is accepted. A product becomes "id;name", and several are joined by
      // commas.
      logTinderEvent('like', product)
      logTinderEvent('share', [product, { prodId: '7', name: 'Sofá' }])
    },
    [
      event('tinder:like', { product: '129;Smart TV 50"' }),
      event('tinder:share', { product: '129;Smart TV 50",7;Sofá' }),
    ],
  ],
  [
    'a product list for attribution',
    () => trackAppsFlyerEventViewProductList([1, 2, 3, 4].map((id) => ({ prodId: `${id}` }))),
    [
      [
        'Analytics',
        'trackAppsFlyerEvent',
        'af_view_list',
        { af_content_list: ['1', '2', '3'], af_currency: 'BRL' },
      ],
    ],
  ],
  [
    'the impressions of a further page, without what a product lacks',
    () => trackGAImpressionsPaginationEvent('PILO:Home', 'Vitrine', [product, { prodId: '7' }], 'extra'),
    [
      [
        'ShellEventManager',
        'trackEvent',
        'impression',
        'product',
        {
          name: 'Vitrine',
          productList: [
            { name: 'Smart TV 50"', productId: '129', sku: '130', price: 'R$ 1.299,90', category: 'tv' },
            { productId: '7' },
          ],
        },
        'PILO:Home',
        'extra',
      ],
    ],
  ],
  [
    'the impressions of a search',
    () =>
      trackGASearchImpressions({
        type: 'search',
        deepLink: { path: '/busca', queryParams: { s_term: 'tv' } },
        searchTerm: 'tv',
        totalProducts: 1,
        productCells: [{ prodId: '7' }],
      }),
    [
      [
        'ShellEventManager',
        'trackSearchImpression',
        'PILO:Busca:Tv',
        { name: 'Grid Busca', productList: [{ productId: '7' }] },
        'Busca',
        { GACustom: expect.objectContaining({ cm13: '1', cd30: 'tv', cd39: '7' }) as object },
      ],
    ],
  ],
])('tracks %s', (_case, track, expected) => {
  // The phone must stand before `track` runs, as the calls are read from its shell.
  const { shell } = startPhone()
  track()
  expect(shell.calls.map(({ module, operation, args }) => [module, operation, ...args])).toEqual(expected)
})

test('of the pages that load within a second only the first is tracked', () => {
  // The clock is set by hand, so the gate can be tested without waiting.
  const now = jest.spyOn(performance, 'now')
  const { shell } = startPhone()
  // 5500 comes 500 ms after the tracked page and is dropped. 6100 comes 1100 ms after that page
  // but only 600 ms after the dropped one, so its passing shows that a dropped page doesn't start
  // the second anew.
  for (const time of [5000, 5500, 6100]) {
    now.mockReturnValue(time)
    logAnalyticsEventOnPageLoad('pilo', `Página ${time}`, 'VIEW')
  }
  // Restored before the checks, so a failing one doesn't leave the clock frozen for later tests.
  now.mockRestore()
  // A page that passes also logs an event; only the states carry the page's name.
  const states = shell.calls.filter(({ operation }) => operation === 'trackState')
  expect(states.map(({ args }) => args[0])).toEqual(['PILO:Página 5000', 'PILO:Página 6100'])
})

test('neither a missing nor a failing operation of the shell disturbs a screen', () => {
  // Keeps the expected warnings off the console and records them for the check below.
  const log = jest.spyOn(console, 'warn').mockImplementation()
  const { shell } = startPhone()
  shell.lose('ShellAnalytics.trackState')
  shell.lose('ShellEventManager.trackGAEvent')
  // Unlike the two lost operations, this one exists but throws, so the failure has to be caught
  // rather than found missing.
  shell.modules.Analytics!.trackADBAction = () => {
    throw new Error('sem rede')
  }
  logMenuScreen('pilo')
  trackGAEvent('click', 'product', 'app', 'Busca')
  logAnalyticsActionEvent('pilo', 'Video', 'Playing')
  // The list is complete and follows the order of the calls above. A lost `trackState` and a
  // throwing action leave one line each; `trackGAEvent` adds none.
  expect(log.mock.calls).toEqual([
    ['ShellAnalytics.trackState not found in native land'],
    ['logAnalyticsActionEvent error: ', 'sem rede'],
  ])
  log.mockRestore()
})

// The values stand in the order carac, index, page, pos, type. Empty ones are left out, and 0
// counts as empty: the first row has no `pfm_pos`, the second no `pfm_index`.
test.each([
  [['Tessik', 2, 'Home', 0, 'Vitrine'], 'pfm_carac=Tessik&pfm_index=2&pfm_page=Home&pfm_type=Vitrine'],
  [[undefined, 0, '', 3], 'pfm_pos=3'],
] as const)('link parameters of %j', (values, expected) => {
  expect(pfmParams(...values).join('&')).toBe(expected)
})

test('texts for analytics', () => {
  // The position is given from zero and reported from one: 3 becomes `pfm_index=4`.
  expect(getPfmParamsDailyOffer(3).join('&')).toBe(
    'pfm_carac=Tessik&pfm_index=4&pfm_page=Oferta do Dia&pfm_type=Vitrine&hl=lower',
  )
  // The price text 'R$ 1.299,90' becomes the plain number 1299.9.
  expect(adobeProductParam(product)).toBe(';129;;;;eVar25=Smart TV 50"|eVar80=1299.9')
  // Here each blank becomes "_", while the title of a menu item has only its first one replaced;
  // the comma stays.
  expect(formatStringToActionEvent('Cama, Mesa e Decoração')).toBe('cama,_mesa_e_decoracao')
})
