/*
 * Runs the feed's thunks on a real store without drawing anything, and checks the queries that
 * reach the search service and what the store holds afterwards. `startFeed` puts a session and one
 * chosen profile into the store, which is all that the thunks read. The brand is one whose feed is
 * a game, and the vendor is switched off, so each request for ids goes to the search.
 */
import { exploreSettings } from '../../../preview/shell/exploreSettings'
import { startPhone, world } from '../../../testing/phone'
import { customerActions } from '../store/customerSlice'
import { createExploreStore } from '../store/exploreStore'
import type { ClusterCategory } from '../store/records'
import { sessionActions } from '../store/sessionSlice'
import { fetchTinderProducts } from '../card_draw/fetchTinderProducts'
import { fetchRecommendations, fetchTinderRecommendations } from './feedActions'

/**
 * `products_per_page` comes as text and becomes the search's limit of 3.
 */
const books = { category_id: 'romances', tag: 'livros-romances', products_per_page: '3', max_price: '900' }

/** The feed of a customer who chose one profile, with the searches that it sent. */
function startFeed(category: ClusterCategory | undefined, sitePage = '') {
  const phone = startPhone({ brand: 'teka', customer: 'ana' })
  const store = createExploreStore()
  // With the vendor on, every second request would go there, and the number of searches would
  // depend on the tests that ran before.
  const configs = { ...exploreSettings(world), brand: 'teka' as const, use_ian_recommendations: false }
  const children = category ? [category] : []
  store.dispatch(
    sessionActions.sessionChanged({ customerId: '7001', token: 'segredo-da-ana', configs, sitePage }),
  )
  // The saved id has to equal the profile's title, since the search by tag looks up its category
  // that way.
  store.dispatch(
    customerActions.clustersChosen({
      customerClusters: [{ title: 'leitores', name: 'Leitores', children }],
      savedCustomerClustersIds: ['leitores'],
      randomCategories: children,
      canFetchRecommendations: true,
    }),
  )
  const searches = async () =>
    (await phone.requests()).filter(({ path }) => path === '/search/search').map(({ query }) => query)
  return { ...phone, store, searches }
}
const feedOf = ({ store }: ReturnType<typeof startFeed>) => store.getState().recommendations

test.each([
  ['price and category', 'livros', /price_salessolution/],
  ['tag', 'livros_tag', /livros-romances/],
])(
  'the game of books searches by %s, and goes on from a place of chance',
  async (_case, sitePage, filter) => {
    const feed = startFeed(books, sitePage)
    // With 0.5 the first offset is 50 of 100 by price and 25 of 50 by tag, so it can't be 0 by
    // chance.
    jest.spyOn(Math, 'random').mockReturnValue(0.5)
    await feed.store.dispatch(fetchTinderRecommendations())
    jest.restoreAllMocks()
    // Takes the first search only, as a second one from offset 0 follows where the first offset
    // lies past the last book.
    const [search] = await feed.searches()
    expect(search).toMatchObject({ limit: '3', filter: expect.stringMatching(filter) })
    expect(Number(search?.offset)).toBeGreaterThan(0)
    const { recommendations, recommendationsOffset } = feedOf(feed)
    expect([recommendations.length, recommendationsOffset > 0]).toEqual([3, true])
  },
)

test('a category with search terms is asked for each of them', async () => {
  const feed = startFeed({ ...books, search_terms: 'livro,capa' })
  await feed.store.dispatch(fetchRecommendations())
  // Exactly two searches also show that the terms found something, as a third one without content
  // would follow otherwise.
  expect((await feed.searches()).map(({ content }) => content)).toEqual(['livro', 'capa'])
})

test("the day's finds are bargains of the customer's categories, the same ones all day", async () => {
  const feed = startFeed({ category_id: 'celulares' })
  const finds = await feed.store.dispatch(fetchTinderProducts(4))
  expect(finds).toMatchObject({ success: true, products: { length: 4 } })
  expect(await feed.store.dispatch(fetchTinderProducts(4))).toEqual(finds)
  // The finds are handed to the caller and must not slip into the feed's own list.
  expect(feedOf(feed).recommendations).toEqual([])
})

test('there are no finds without categories, and none when their search fails', async () => {
  const { store, searches } = startFeed(undefined)
  expect(await store.dispatch(fetchTinderProducts(4))).toEqual({ success: false })
  // Without categories the answer comes before any request is sent.
  expect(await searches()).toEqual([])
  const failing = startFeed(books)
  await failing.breakBackEnd({ match: '/search/search', status: 503 })
  // A failed search resolves to the same answer as missing categories, so callers needn't catch
  // anything.
  expect(await failing.store.dispatch(fetchTinderProducts(4))).toEqual({ success: false })
})
