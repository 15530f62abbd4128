/*
 * Pins down what is decided from a page's record and its published settings: whether it lists
 * products, whether a store is looked for and which payment it favours. The order of publications,
 * the banner model and the page of a typed search are checked here too. The functions get plain
 * records, so no back end has to be started.
 */
import type { HotsiteConfigs } from '../settings'
import { setupBannerContent } from './models'
import { canRequestStoreInStoreInfo, checkCanShowProductList, preferredPayment } from './pageRules'
import { searchPage } from './searchPage'
import { sortHotsites } from './sortHotsites'

const configs: HotsiteConfigs = { module_name: 'Hotsite', brand: 'pilo', store_in_store_enabled: true }

// Published settings decide alone once they are given: the last two rows get the opposite of what
// their type would get without them.
test.each([
  ['a category', 'category', undefined, null, true],
  ['a department', 'department', undefined, null, false],
  ['a campaign without products', 'hotsite', {}, null, false],
  ['a campaign with a tag', 'hotsite', { gridTag: 'natal' }, null, true],
  ['a campaign of products of abroad', 'special', { options: 'Produtos Mundo' }, null, true],
  ['published settings that gather products', 'department', undefined, { aggregations: [{}] }, true],
  ['published settings that gather none', 'category', undefined, { aggregations: [] }, false],
])('decides on products for %s', (_case, type, component, pageParams, shows) => {
  expect(checkCanShowProductList(type, component, pageParams, configs)).toBe(shows)
})

const own = { id: 'seller', value: '1', fixed: true }
/**
 * The first value holds a `]`, so a reader that ended the list at the first bracket would miss the
 * second filter.
 */
const two = 'pilo://x?filtro=[{"id":"a","value":"]"},{"id":"b","value":"1"}]'
// The link counts only for the source `tirvu`: with the same two filters in it, the first row
// passes and the fourth fails. The second row fails on its own two filters.
test.each([
  ['a seller’s page', { type: 'seller', filters: [own] }, two, true],
  ['a narrower one', { type: 'seller', filters: [own, own] }, two, false],
  ['one of the other index', { type: 'seller', source: 'tirvu', filters: [own] }, 'pilo://x', true],
  ['one that its link narrows', { type: 'seller', source: 'tirvu', filters: [own] }, two, false],
  ['a category', { type: 'category', filters: [own] }, two, false],
])('looks for a store on %s: %j', (_case, page, link, may) => {
  expect(canRequestStoreInStoreInfo(configs, page, link)).toBe(may)
  expect(canRequestStoreInStoreInfo({ ...configs, store_in_store_enabled: false }, page, link)).toBe(false)
})

// The first row carries both marks and the card wins, as it is tested first. The answers differ in
// case on purpose, since only the lower-cased text is compared.
test.each([
  [{ showBrandCardInstallment: 'sim', ivuPromoted: 'SIM' }, null, 'BRAND_CARD'],
  [{ ivuPromoted: 'Sim' }, null, 'IVU'],
  [undefined, { condition: 'brandCard' }, 'BRAND_CARD'],
  [undefined, { condition: 'ivu' }, 'IVU'],
  [{ ivuPromoted: 'não' }, null, null],
])('a page set up with %j and %j favours %s', (component, pageParams, payment) => {
  expect(preferredPayment(component, pageParams)).toBe(payment)
})

test('orders publications by their slots, up to a slot without a name', () => {
  const page = { a: { name: '1' }, b: { name: '2' }, c: { name: '3' } }
  const names = (keys: string) =>
    sortHotsites({ ...configs, indexedHotsiteKeys: keys }, page).map(({ name }) => name)
  // Slots match keys whatever their case. `x` has no publication, and `constructor` must not turn
  // up the property that each plain object inherits.
  expect(names('C,x,constructor,A')).toEqual(['3', '1'])
  // The empty slot ends the list, so `A` is dropped although it is published.
  expect(names('B,,A')).toEqual(['2'])
})

test('makes a banner of the first item', () => {
  const item = { linkUrl: '/x', medium: 'm.png', crmKey: 'k' }
  const publication = {
    name: 'topo',
    position: 'top1',
    component: { type: 'zemba-banner', children: [item] },
  }
  // The model also has a `kelmBanner` of undefined, which `toEqual` overlooks.
  expect(setupBannerContent(publication)).toEqual({
    type: 'banner',
    position: 'top1',
    content: { children: { link: '/x', image: 'm.png', extraParams: { chave: 'k' } } },
    tessikInfo: { tessikName: 'topo', tessikType: 'zemba-banner' },
  })
  expect(setupBannerContent({ position: 'top1' }).content.children).toBeUndefined()
})

// The third row shows that a typed text wins over the `x` of the address and is not decoded, so
// its bare `%` survives and goes out as `%25`.
test.each([
  [{ slugURL: '/categoria/tv' }, undefined],
  [
    { slugURL: '/busca?s_term=tv-4k&sourcetype=search', deepLink: { query: 'ordenacao=rating' } },
    {
      term: 'tv 4k',
      slugResult: {
        type: 'search',
        url: '/busca?s_term=tv%204k&ordenacao=rating&sourcetype=search',
        slugUrl: '/busca/tv 4k?rc=tv%204k&sourcetype=search',
      },
    },
  ],
  [
    { slugURL: '/busca?s_term=x&sourcetype=search', searchString: '100%  algodão' },
    {
      term: '100%  algodão',
      slugResult: {
        type: 'search',
        url: '/busca?s_term=100%25%20%20algod%C3%A3o&sourcetype=search',
        slugUrl: '/busca/100%25-algodao?rc=100%25%20%20algod%C3%A3o&sourcetype=search',
      },
    },
  ],
])('reads the search of %j', (props, page) => {
  expect(searchPage({ configs, ...props })).toEqual(page)
})
