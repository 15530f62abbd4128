import { chooseTemplate, type Opened, type Template } from './chooseTemplate'

const native = { tireCategory: 'true', garage: true, tvoffer: true }
const page = (url: string, type = 'category') => ({ slug: { url, type } })
const sellers = '/Lojistas-Locais?state=SP&category=9&city='
const offers = '/HOTSITE/Oferta-do-Dia?x=1'

test.each<[Template, string, Partial<Opened>]>([
  ['tyres', 'the tyre category', page('/categoria/automotivo/pneus')],
  ['tyres', 'the tyre category by its number', page('/categoria/267052')],
  ['page', 'the same path with a query', page('/categoria/267052?x=1')],
  ['page', 'a redirect to it', page('/categoria/267052', 'redirect')],
  ['page', 'tyres before the shell has answered', { ...page('/categoria/267052'), native: undefined }],
  ['page', 'a switch in capitals', { ...page('/categoria/267052'), native: { tireCategory: 'TRUE' } }],
  ['garage', 'the garage', page('/garagem', 'garage')],
  ['tvOffer', 'the offers on television', page('/ofertas-da-tv', 'tvoffer')],
  ['tvOffer', 'a live screen', { ...page('/x'), isLiveTV: true }],
  [
    'tvOffer',
    'the live page',
    { deepLinkPath: 'ao-vivo', hotsite: { live: 1, youtubeLiveSitePage: 'ao-vivo' } },
  ],
  ['tvOffer', 'any page without a path while live has none', { hotsite: { live: true } }],
  ['page', 'another page while live is on', { deepLinkPath: 'x', hotsite: { live: true } }],
  ['dailyOffer', 'the offer of the day', { ...page(offers), brand: 'ovra' }],
  ['page', 'that path in a brand without the page', page(offers)],
  [
    'dailyOffer',
    'that path where it is turned on',
    { ...page(offers), dailyOffer: { showNewDailyOffer: 'sim' } },
  ],
  ['localSellers', 'sellers of a place', page(`${sellers}Santos`)],
  ['page', 'sellers without a place', page(sellers)],
  ['page', 'nothing known', {}],
])('takes %s for %s', (template, _case, opened) => {
  expect(chooseTemplate({ brand: 'pilo', slug: {}, native, ...opened })).toBe(template)
})
