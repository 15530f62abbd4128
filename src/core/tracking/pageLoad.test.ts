/*
 * Calls the page-load tracking on a test phone and compares the calls recorded in `shell.calls`
 * with the expected reports. The table covers listing pages by path, category depth and offer; the
 * other tests cover searches, a type that isn't tracked and the list of pages for the social
 * network.
 */
import { startPhone } from '../../../testing/phone'
import { logPageLoad, trackOnFacebook } from '.'

/**
 * One entry more than the three levels that count, so the row with the whole path shows that '4'
 * is dropped: '1|2|3'.
 */
const breadcrumb = ['1', '2', '3', '4'].map((id) => ({ id, name: `Nível ${id}` }))

test.each([
  ['hotsite', { deepLink: { path: '/categoria/celulares' } }, 'PILO:Categoria:celulares', 'Hotsite', ''],
  ['hotsite', { deepLink: { path: 'navigation/casa' } }, 'PILO:Navigation:casa', 'Hotsite', ''],
  [
    'tvoffer',
    { slugResult: { type: 'category', breadcrumb: breadcrumb.slice(0, 1) } },
    'PILO:',
    'Departamento',
    '1||',
  ],
  [
    'hotsite',
    { slugResult: { type: 'category', breadcrumb: breadcrumb.slice(0, 2) } },
    'PILO:',
    'Linha',
    '1|2|',
  ],
  ['hotsite', { slugResult: { type: 'category', breadcrumb } }, 'PILO:', 'Sublinha', '1|2|3'],
  ['offer', { slugResult: { type: 'offer' }, deepLink: { path: '/dia' } }, 'PILO:Deal', 'Deal', ''],
])('the load of a %s page with %j is the state %s, a %s', (type, screen, name, pageType, departments) => {
  const { shell } = startPhone()
  logPageLoad(type, 'pilo', screen)
  const data = { tipoPagina: pageType, '&&pageName': name, idDepartamentos: departments }
  // Comparing the whole list also proves that a load sends one report and nothing to the social
  // network, although `trackOnFacebook` runs too.
  expect(shell.calls.map(({ args }) => args)).toEqual([[name, expect.objectContaining(data)]])
})

test('the load of a search without a term says so; that of a category is not tracked', () => {
  const { shell } = startPhone()
  logPageLoad('search', 'pilo', { totalProducts: 3 })
  // Neither branch of `logPageLoad` takes 'category', so the one expected call comes from the
  // search.
  logPageLoad('category', 'pilo', {})
  const data = { termoBuscado: 'Nao especificado', totalDeProdutos: 3 }
  expect(shell.calls.map(({ args }) => args)).toEqual([['PILO:BuscaInterna', expect.objectContaining(data)]])
})

test('a page that the configuration lists is reported to the social network', () => {
  const extras = { facebookTrackSitePageList: ['/casa'] }
  const { shell } = startPhone({ remoteConfigs: { features: { hotsite: { extras } } } })
  trackOnFacebook({ deepLink: { path: '/casa' } })
  // '/outra' isn't in the configured list and must leave no call.
  trackOnFacebook({ deepLink: { path: '/outra' } })
  expect(shell.calls.map(({ operation, args }) => [operation, ...args])).toEqual([
    ['logEventOnFacebook', 'fb_mobile_achievement_unlocked', { fb_description: '/casa' }],
  ])
})
