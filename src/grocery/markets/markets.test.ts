/*
 * Checks the rules for markets as plain functions, without rendering or requests. The cases follow
 * a market's way: the place sent to the gateway, the reading of the answer, the grouping by type
 * and the status of the list. The shared records below are spread into each case, which overrides
 * only what it is about.
 */
import type { AppState } from '../store/appSlice'
import { marketPlace } from './marketPlace'
import type { Market } from './marketRecords'
import { distanceText, formatCurrency, isUsable } from './marketRules'
import { marketsStatus } from './marketsStatus'
import { marketGroups, marketTypes } from './marketTypes'
import { readMarkets } from './readMarkets'
import type { StoreState } from './marketRecords'

/**
 * A customer with a token but no address, for whom marketPlace gives '{}'.
 */
const app: AppState = {
  apiToken: 'mercado-7001',
  user: { id: null },
  address: null,
  unloggedPostalCode: '',
  pendingCount: 0,
}
const market = { id: 1, slug: 'bom-cesto', typeId: 4 }

// With a latitude, the known values keep their own names and the unknown state is left out.
// Without one, only the postal code goes, as postalCode and without its hyphen. An empty token
// makes the unlogged postal code count instead of the address.
test.each<[string, Partial<AppState>, object]>([
  [
    'all that is known of a place on the map',
    { address: { latitude: -23.5, longitude: -46.6, city_name: 'São Paulo', postal_code: '01310-100' } },
    { lat: -23.5, lng: -46.6, city: 'São Paulo', postal_code: '01310-100' },
  ],
  ['a postal code alone', { address: { postal_code: '01310-100' } }, { postalCode: '01310100' }],
  ['a visitor’s', { apiToken: '', unloggedPostalCode: '01310-100' }, { postalCode: '01310100' }],
  ['nothing', {}, {}],
])('the gateway is told %s', (_case, known, expected) =>
  expect(JSON.parse(marketPlace({ ...app, ...known }))).toEqual(expected),
)

/**
 * The id 4 comes twice: the first name wins, in lower case, so "OUTRO" must never show.
 */
const known = [
  { id: 4, label: 'EXPRESSO' },
  { id: 1, label: 'SUPERMERCADOS' },
  { id: 4, label: 'OUTRO' },
]
// Types without markets are dropped, so "supermercados" is missing from the first case. In the
// second, the ids 6 and 4 come out as 4 and 6, since the order is that of the types and not of the
// markets. In the third, 99 and undefined share the last group.
test.each([
  ['each once, after one for all', known, [4], ['todos', 'expresso']],
  [
    'by their usual names where the partner tells none',
    [],
    [6, 4],
    ['todos', 'mercados express', 'mercados especializados'],
  ],
  ['together where nobody knows them', known, [99, undefined, 4], ['todos', 'expresso', 'outros mercados']],
])('the markets near go by type: %s', (_case, told, ids, labels) => {
  const groups = marketGroups(
    ids.map((typeId) => ({ ...market, typeId })),
    told,
  )
  expect(marketTypes(groups).map(({ label }) => label)).toEqual(labels)
  // Catches a market that is lost or lands in two groups: three go in, three come out.
  expect(groups.flatMap(({ markets }) => markets)).toHaveLength(ids.length)
})

/**
 * A request that has ended without a list. Its place equals what marketPlace gives for the app
 * above, so a case fails for its place only when it overrides listPlace.
 */
const asked: StoreState = {
  currentType: 0,
  currentDelivery: 0,
  pending: { list: false },
  listPlace: '{}',
}
const types = [{ id: 0, label: 'todos' }]
// Only a pending.list of exactly false counts as ended, so an empty pending is still loading.
// While a new request runs, the old list and types stay ready even for another place. Types that
// are an empty list count as told, missing ones don't.
test.each<[string, Partial<StoreState>, string]>([
  ['not asked for yet', { pending: {} }, 'loading'],
  ['failed at first', { list: undefined, listPlace: undefined }, 'failed'],
  ['there are none', { list: [] }, 'none'],
  ['there are none elsewhere', { list: [], listPlace: '{"postalCode":"69005140"}' }, 'failed'],
  ['asked for anew', { list: [market], types, listPlace: 'another', pending: { list: true } }, 'ready'],
  ['their types are on the way', { list: [market] }, 'loading'],
  ['nobody tells their types', { list: [market], types: [] }, 'ready'],
  ['all is there', { list: [market], types }, 'ready'],
])('markets: %s', (_case, known, expected) =>
  expect(marketsStatus({ app, store: { ...asked, ...known } })).toBe(expected),
)

test('a market’s distance, its amounts, and whether it can be chosen', () => {
  expect([{ ...market, distance: 2.04 }, { ...market, distance: null }, market].map(distanceText)).toEqual([
    '2.0km',
    '1.5km',
    '1.5km',
  ])
  expect([10, '12.5', 1200].map(formatCurrency)).toEqual(['R$ 10,00', 'R$ 12,50', 'R$ 1200,00'])
  // The second is one of the chain's own stores without a link, the third has no slug; neither can
  // be chosen.
  const odd: Market[] = [market, { ...market, isKelm: true }, { ...market, slug: '' }]
  expect(odd.map(isUsable)).toEqual([true, false, false])
})

test('a market is read whatever its values are written as, and one without a page falls away', () => {
  // Numbers written as text are converted and the id turns into text. An object is no amount, so
  // it gives undefined, and deliveryTypes that aren't a list give an empty one.
  const told = { ...market, id: 7, typeId: '4', distance: '1.5', minOrderValue: {}, deliveryTypes: { id: 1 } }
  const read = { ...market, id: '7', typeId: 4, distance: 1.5, minOrderValue: undefined, deliveryTypes: [] }
  expect(readMarkets([told, null, { id: 8 }])).toEqual([expect.objectContaining(read)])
  expect(readMarkets({ 0: told })).toBeUndefined()
})

const [today, tomorrow] = [{ deliveryString: 'hoje' }, { deliveryString: 'amanhã' }]
// Both forms must end up under the keys 0 and 1. The null keeps its position, so "amanhã" stays at
// 1 and doesn't move up to 0.
test.each([
  ['a record', { 0: today, 1: tomorrow }],
  ['a list', [today, tomorrow]],
  ['a list without a date for the first way', [null, tomorrow]],
])('a market’s delivery times come as %s', (_case, deliveryDates) => {
  const [read] = readMarkets([{ ...market, deliveryDates }]) ?? []
  expect(read?.deliveryDates?.[0]?.deliveryString).toBe(deliveryDates[0]?.deliveryString)
  expect(read?.deliveryDates?.[1]?.deliveryString).toBe('amanhã')
})
