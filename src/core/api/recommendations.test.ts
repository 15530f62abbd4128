/*
 * Runs `RichRelevanceService` on a simulated phone and checks both the shelves it returns and the
 * request that reached the back end. The service reads its configuration in its constructor, so a
 * test starts the phone with its `remoteConfigs` before it creates the service. Failures and
 * switched-off recommendations are told apart by the number of requests sent.
 */
import { startPhone } from '../../../testing/phone'
import type { ConfigDocument } from '../config'
import { RichRelevanceService } from './recommendations'

const second = 'http://back.ends/worlds/test/recommendations/second'
/**
 * The keys are matched against the visitor's segments as they arrive, before `setupSegmentsString`
 * turns them to upper case, so they stay in lower case here.
 */
const recommendationsHomeSegments = { 's-casa': 'casa.rr1', 's-eletro': 'eletro.rr1', 's-pet': 'pet.rr1' }
const withSegments: ConfigDocument = {
  sharedFeatures: { richRelevanceService: { extras: { recommendationsHomeSegments } } },
}
const settings = (client: object): ConfigDocument => ({ sharedFeatures: { richRelevanceApiClient: client } })
const block = (placementId?: string) => ({ component: { placementId } })

async function asked(phone: ReturnType<typeof startPhone>) {
  // Requests to the second address have a path with the same beginning, so this finds them too; it
  // gives undefined if nothing was asked.
  return (await phone.requests()).find(({ path }) => path.startsWith('/recommendations'))
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

// A category numbers its blocks from 1, while a hotsite takes just the first block's placement, or
// `.rr1` if that has none. The home ignores the blocks and takes its configured placements. A
// search page also gets `.rr1`, but from the numbering with an empty prefix.
test.each([
  ['category', [block(), block()], 'category_page.rr1|category_page.rr2'],
  ['hotsite', [block('campanha.rr3'), block()], 'campanha.rr3'],
  ['hotsite', [block()], '.rr1'],
  ['home', [block()], 'home_page.rr1|home_page.rr2|home_page.rr3'],
  ['search', [block()], '.rr1'],
])('the page %s with the blocks %j asks for %s', async (page, blocks, placements) => {
  const phone = startPhone()
  const { placements: shelves } =
    (await new RichRelevanceService('home').fetchRecommendations(page, blocks)) ?? {}
  // An error in place of a reply has no `placements`, so `shelves` would be undefined and this
  // would fail.
  expect(shelves?.map(({ placement }) => placement).join('|')).toBe(placements)
  // Query values arrive as text, which is why the booleans are compared with 'true'.
  expect((await asked(phone))?.query).toMatchObject({
    placements,
    apiKey: 'preview',
    apiClientKey: 'cHJldmlldzpwcmV2aWV3',
    userAttribute: 'device:app-android',
    sessionId: 'sessao-1',
    userId: 'visitante-1',
    rid: 'SP',
    sgs: 'S-CASA:S-CASA|S-ELETRO:S-ELETRO',
    returnMinimalRecItemData: 'true',
    includeStrategyData: 'true',
  })
})

// The visitor has both `s-casa` and `s-eletro`; the latter stands later in the configuration and
// wins. `s-pet` stands last but is not the visitor's.
test('on the home, the placements of a segment win, and of several segments the last one’s', async () => {
  const phone = startPhone({ remoteConfigs: withSegments })
  const service = new RichRelevanceService('home')
  await service.fetchRecommendations('home', [block()])
  expect((await asked(phone))?.query.placements).toBe('eletro.rr1')
  expect(service.getPlacementStringForHome(null)).toBe('home_page.rr1|home_page.rr2|home_page.rr3')
})

// Switched off, the client stops before the broken back end is reached. With the back end down,
// one request is sent and its 503 comes back as an error.
test.each([
  ['switched off', settings({ enabled: false }), 0],
  ['down', undefined, 1],
])('recommendations that are %s give no shelves', async (_case, remoteConfigs, requests) => {
  const phone = startPhone({ remoteConfigs })
  await phone.breakBackEnd({ match: 'recsForPlacements', status: 503 })
  const answer = await new RichRelevanceService('home').fetchRecommendations('home', [block()])
  expect(answer?.placements).toBeUndefined()
  const sent = (await phone.requests()).filter(({ path }) => path.startsWith('/recommendations'))
  expect(sent).toHaveLength(requests)
})

test('placements with the configured prefix go to the second address', async () => {
  const extras = { ruvakApiPlacementPrefix: 'ruvak', ruvakApiBaseUrl: second }
  const phone = startPhone({ remoteConfigs: settings({ extras }) })
  const service = new RichRelevanceService('hotsite')
  await service.fetchRecommendations('hotsite', [block('ruvak.rr1')])
  expect((await asked(phone))?.path).toMatch('/recommendations/second/rrserver/')
})

// The early return comes before the segments are fetched, so even that request is absent.
test('nothing is asked for a page without blocks', async () => {
  const phone = startPhone()
  expect(await new RichRelevanceService('home').fetchRecommendations('home', [])).toBeNull()
  expect(await phone.requests()).toEqual([])
})

test.each([
  ['abc=,def', 'ABC:ABC|DEF:DEF'],
  [null, ''],
])('the vendor reads the segments %s as "%s"', (segments, expected) => {
  expect(RichRelevanceService.setupSegmentsString(segments)).toBe(expected)
})
