/*
 * Checks that a visitor's product views change one recommendation shelf, and that a visitor
 * without views gets the ordinary one. Views are made by requesting product pages, so the test
 * covers the path from page to history to shelf.
 */
import { createBackEnds } from './app'

test('a shelf shows what its visitor has viewed, the latest first, and what others view before that', async () => {
  const backEnds = createBackEnds()
  const view = (id: string, userId: string) =>
    backEnds.request(`/worlds/test/composition/url/produto/${id}?userId=${userId}`)
  async function shelfOf(userId: string) {
    const query = new URLSearchParams({ placements: 'home.rr1|home.rr2|home.rr3', userId })
    const path = `/worlds/test/recommendations/rrserver/api/rrPlatform/recsForPlacements?${query}`
    const { placements } = (await (await backEnds.request(path)).json()) as { placements: Shelf[] }
    // Only the third of each four placements can show viewed products, so the test asks for three
    // and reads the last.
    const { strategyMessage, recommendedProducts } = placements[2]!
    return [strategyMessage, ...recommendedProducts.map(({ id }) => id)]
  }
  // Waiting for each view fixes their order. The first product is viewed twice and must appear
  // once, at the front.
  for (const id of ['1291000', '1292003', '1291000']) await view(id, 'v1')
  expect(await shelfOf('v1')).toEqual(['Vistos recentemente', '1291000', '1292003'])
  const others = await shelfOf('v2')
  // One title plus the nine products that are returned when the request has no count.
  expect(others).toHaveLength(10)
  expect(others[0]).toBe('Em alta agora')
})
type Shelf = { strategyMessage: string; recommendedProducts: { id: string }[] }
