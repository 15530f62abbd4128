/*
 * Checks which searches `QuessalService` sends and what it gives back when a search succeeds,
 * comes back empty, fails or is never sent.
 */
import { startPhone } from '../../../testing/phone'
import { QuessalService } from './search'

test('a tag finds its products in the hotsites’ source', async () => {
  const phone = startPhone()
  const found = await new QuessalService('hotsite').fetchProductIdsByTag({ tag: 'natal' })
  expect(found.productIdsArray).toHaveLength(24)
  // The total counts all matches, while the list of ids stops at the default limit of 24.
  expect(found.totalIds).toBeGreaterThan(24)
  const [request] = await phone.requests()
  // Nested objects such as the filter travel as JSON text within the query.
  expect(request?.query).toMatchObject({
    source: 'vesmerhotsite',
    aggregation: '{"disable":true}',
    filter: '{"fixed":true,"value":"natal","id":"tag"}',
    limit: '24',
    offset: '0',
    sortBy: 'relevance',
    c_prime: 'false',
  })
})

// An empty body still gives the complete set of fields, with a total of 0. A failure gives a bare
// empty array, on which those fields are undefined.
test('an empty reply finds nothing, a failed search neither', async () => {
  const phone = startPhone()
  const service = new QuessalService('hotsite')
  await phone.breakBackEnd({ match: '/search', body: {} })
  expect(await service.fetchProductIdsByTag({ tag: 'natal' })).toEqual({
    productIdsArray: [],
    totalIds: 0,
    aggregations: [],
  })
  await phone.breakBackEnd({ match: '/search', status: 500 })
  expect(await service.fetchProductIdsByTag({ tag: 'natal' })).toEqual([])
  expect(await service.fetchProductIds('/search?content=tv')).toEqual([])
})

test('a ready-made search is asked as it is; a text without one query is not asked', async () => {
  const phone = startPhone()
  const service = new QuessalService('hotsite')
  const filter = '{"id":"category.id","value":"livros"}'
  const reply = await service.fetchProductIds(`https://busca.example/search?limit=2&filter=${filter}`)
  expect(reply.products).toHaveLength(2)
  expect(await service.fetchProductIds('livros')).toEqual([])
  // Splitting at "?" leaves more than one query here, and none in the plain text above, so both
  // stop before the request.
  expect(await service.fetchProductIds('?a=1?b=2')).toEqual([])
  const requests = await phone.requests()
  // Three calls led to one request, and of the complete address only the query was used.
  expect(requests.map(({ query }) => query)).toEqual([{ limit: '2', filter }])
})
