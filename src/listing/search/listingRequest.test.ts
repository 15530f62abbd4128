/*
 * Checks the request that a listing turns into, both for pages that gather products and for links
 * of the site that are searches. Most cases run through one table that reads the written request
 * back into pairs of name and value, so they compare order and decoded values. One test fixes the
 * encoded text itself. The others cover searches that give no request, and the parameter for
 * tomorrow's delivery, which depends on the remote configuration that the phone is started with.
 */
import { startPhone } from '../../../testing/phone'
import { readQuery } from '../../platform/address'
import type { HotsiteConfigs } from '../settings'
import { listingRequest, type ListingSearch } from './listingRequest'

const configs: HotsiteConfigs = {
  module_name: 'Hotsite',
  brand: 'pilo',
  quessal_endpoint: 'https://busca.example/search',
  productListLimit: 20,
}
/**
 * Fills in what the cases share; a case's own fields come last and replace these.
 */
const ask = (search: Partial<ListingSearch>) =>
  listingRequest({ configs, offset: 0, sortBy: 'topSelling', ...search })
/**
 * Filters are compared as JSON text, so the order of their keys matters: `id`, `value`, then the
 * marks.
 */
const filter = (id: string, value: string, more = {}) => ['filter', JSON.stringify({ id, value, ...more })]
const fixed = { fixed: true }
const own = { fixed: true, hidden: true }

// `void` keeps the hook from handing the test runner whatever `startPhone` returns.
beforeEach(() => void startPhone())

test('writes a request as the search back end takes it', () => {
  // Braces and quotes are encoded while colons and commas stay as they are. The context comes
  // last, after the page's own parameters.
  expect(ask({ record: { type: 'category', id: 'tvs' }, context: { c_prime: 'false' } })).toBe(
    'https://busca.example/search?source=quodra' +
      '&filter=%7B%22id%22:%22category.id%22,%22value%22:%22tvs%22,%22fixed%22:true%7D' +
      '&sortBy=topSelling&limit=20&offset=0&c_prime=false',
  )
})

/**
 * How a plain listing's request ends: the order that was asked for is kept.
 */
const end = [
  ['sortBy', 'topSelling'],
  ['limit', '20'],
  ['offset', '0'],
]
const quodra = ['source', 'quodra']
const tirvu = [
  ['source', 'tirvu'],
  ['suggestion', 'true'],
]
/**
 * How a site search ends where its link names no order: the `topSelling` that `ask` passes isn't
 * used.
 */
const relevant = [
  ['sortBy', 'relevance'],
  ['limit', '20'],
  ['offset', '0'],
]
/**
 * Has a `]` inside an id and an `&` inside a value, so cutting at the first bracket or ampersand
 * would break it. It uses the site's own parameter names, and its `sourcetype` must not reach the
 * request.
 */
const siteLink =
  '/busca?conteudo=tv&filtro=[{"id":"cor","value":"preto"},{"id":"dovrik[MEDIDA]","value":"A & B"}]&ordenacao=moreRelevant&origem=tirvu&sourcetype=search'

// Each row holds a name, the search and the expected pairs. A full list also fixes the order and
// rules out extra parameters; a row with `expect.arrayContaining` only asks that the given pair is
// there.
test.each<[string, Partial<ListingSearch>, unknown]>([
  [
    'a category that imposes itself, once',
    { record: { type: 'category', id: 'tvs', filters: [{ id: 'category.id', value: 'tvs', fixed: true }] } },
    [quodra, filter('category.id', 'tvs', fixed), ...end],
  ],
  [
    'a brand',
    { record: { type: 'brand', name: 'a&b' } },
    [quodra, filter('manufacturer.slug', 'a&b', fixed), ...end],
  ],
  [
    'what a page gathers by tag, seller and kind',
    {
      record: {
        type: 'hotsite',
        aggregations: [
          { aggregationType: 'productType', description: 'launched' },
          { aggregationType: 'tag', description: 'natal' },
          { aggregationType: 'sellerID', description: '77' },
        ],
      },
    },
    [
      quodra,
      filter('tag', 'natal', own),
      filter('seller', '77', own),
      filter('publishedAt', 'lastMonth', own),
      ...end,
    ],
  ],
  [
    'the filters that editors name for a category',
    {
      record: { type: 'hotsite' },
      component: { categoryId: '5', filters: 'Pré-venda, Dorer,Outro' },
    },
    [
      quodra,
      filter('category.id', '5', fixed),
      filter('presale', 'true', fixed),
      filter('entrega', 'prime', fixed),
      ...end,
    ],
  ],
  [
    'the delivery switch on a category',
    { record: { type: 'category', id: 'tvs' }, isPrime: true },
    [quodra, filter('category.id', 'tvs', fixed), filter('entrega', 'prime', fixed), ...end],
  ],
  [
    'a link of the site with its filters, whose texts may hold "]" and "&"',
    { record: { type: 'search', url: siteLink } },
    [
      ['content', 'tv'],
      ['sortBy', 'relevance'],
      ['source', 'tirvu'],
      ['suggestion', 'true'],
      filter('cor', 'preto'),
      filter('dovrik[MEDIDA]', 'A & B'),
      ['limit', '20'],
      ['offset', '0'],
    ],
  ],
  [
    'a link whose filters came to harm: those of the page',
    {
      record: {
        type: 'search',
        url: '/busca?conteudo=tv&filtro=[{"id":cor}]',
        filters: [{ id: 'cor', value: 'azul' }],
      },
    },
    [['content', 'tv'], ...tirvu, filter('cor', 'azul'), ...relevant],
  ],
  [
    'the same link encoded',
    { record: { type: 'search', url: encodeURI(siteLink).replace('%20&%20', '%20%26%20') } },
    expect.arrayContaining([filter('dovrik[MEDIDA]', 'A & B')]),
  ],
  [
    'a search in words of today’s keys',
    { record: { type: 'search', url: '/busca?s_term=tv&ordenacao=relevance&sourcetype=search' } },
    expect.arrayContaining([['sortBy', 'topSelling']]),
  ],
  [
    'what was typed, not what the site made of it',
    {
      record: {
        type: 'search',
        url: '/busca?s_term=algodao&rc=100%25%20algod%C3%A3o%20%26%20linho&sourcetype=search',
      },
    },
    [['content', '100% algodão & linho'], ...tirvu, ...relevant],
  ],
  [
    'the delivery switch and the context of a search',
    {
      record: { type: 'search', url: '/busca?s_term=[tv]&sourcetype=search' },
      isPrime: true,
      searchContext: 'casa',
    },
    [
      ['content', '[tv]'],
      ...tirvu,
      filter('entrega', 'prime', { fixed: false }),
      ...relevant,
      ['context', 'casa'],
    ],
  ],
  [
    'a page that gathers a search term',
    {
      record: {
        type: 'hotsite',
        url: '/x',
        aggregations: [{ aggregationType: 'sTerm', description: 'tv & som' }],
      },
    },
    [['content', 'tv & som'], ...tirvu, ...relevant],
  ],
  [
    'a seller’s page by the link that opened it',
    {
      record: {
        type: 'seller',
        source: 'tirvu',
        url: '/lojista/ipe',
        filters: [{ id: 'seller', value: '1' }],
      },
      deepLinkUrl: 'pilo://lojista/ipe?filtro=[{"id":"cor","value":"azul"}]',
    },
    [...tirvu, filter('cor', 'azul'), ...relevant],
  ],
])('asks for %s', (_case, search, parameters) => {
  // Reading the request back also shows that values such as `100% algodão & linho` survive the
  // encoding. A missing request is read as empty text and so fails the comparison.
  expect(readQuery(ask(search) ?? '')).toEqual(parameters)
})

// Three ways to end without a request: no record at all, a record with neither content nor
// filters, and a search whose link is empty.
test.each<[string, Partial<ListingSearch>]>([
  ['no page', {}],
  ['a campaign that gathers nothing', { record: { type: 'hotsite', url: '/hotsite/natal' } }],
  ['a search without a link', { record: { type: 'search' } }],
])('asks nothing for %s', (_case, search) => {
  expect(ask(search)).toBeFalsy()
})

test('asks for tomorrow’s delivery where it is on and the region is known', () => {
  const record = { type: 'category', id: 'tvs' }
  startPhone({ remoteConfigs: { features: { hotsite: { extras: { oneDayDeliveryEnabled: true } } } } })
  expect(ask({ record, context: { c_qarvRegion: 'SP' } })).toContain('&oneDayDelivery=true&c_qarvRegion=SP')
  // An empty region counts as unknown, so the switch alone doesn't add the parameter.
  expect(ask({ record, context: { c_qarvRegion: '' } })).not.toContain('oneDayDelivery')
})
