import { createBackEnds } from './app'
import type { AskedRequest, Fault } from './world'

/** Back ends with a world whose name needs encoding in an address. */
function startWorld() {
  const backEnds = createBackEnds()
  const ask = (path: string, init?: RequestInit) =>
    backEnds.fetch(new Request(`http://back.ends/worlds/${encodeURIComponent('mundo 1')}${path}`, init))
  const control = (fault: Fault) => ask('/control', { method: 'POST', body: JSON.stringify(fault) })
  const requests = async () => (await (await ask('/requests')).json()) as AskedRequest[]
  return { ask, control, requests }
}
const searchTv = '/search/search?content=tv%204k&limit=1'

test.each<[string, Fault, status: number, body: string]>([
  ['by its line, without encoding', { match: 'GET /search/search?content=tv 4k', status: 503 }, 503, '{}'],
  ['by its line, as it was sent', { match: 'content=tv%204k', status: 404 }, 404, '{}'],
  ['with an empty body', { match: '/search', body: '' }, 200, ''],
  ['with a garbled body', { match: '/search', body: '<html>{"oops' }, 200, '<html>{"oops'],
  ['with a body of its own and a status', { match: '/search', status: 422, body: { a: 1 } }, 422, '{"a":1}'],
  ['with nothing in the body', { match: '/search', body: null }, 200, 'null'],
  ['with a status that has no body', { match: '/search', status: 204 }, 204, ''],
])('a request is broken %s', async (_case, fault, status, body) => {
  const { ask, control } = startWorld()
  await control(fault)
  const answer = await ask(searchTv)
  expect(answer.status).toBe(status)
  expect(await answer.text()).toBe(body)
})

test.each<[string, Fault]>([
  ['is for another request', { match: 'POST /search', status: 503 }],
  ['is used up', { match: '/search', status: 503, times: 0 }],
])('a request is left alone when the fault %s', async (_case, fault) => {
  const { ask, control } = startWorld()
  await control(fault)
  expect(await (await ask(searchTv)).json()).toHaveProperty('products')
})

test('faults apply as often as they say, the newest first, until they are removed', async () => {
  const { ask, control } = startWorld()
  const statuses = async (count: number) => {
    const found = []
    for (let asked = 0; asked < count; asked++) found.push((await ask(searchTv)).status)
    return found
  }
  await control({ match: '/search', status: 500 })
  await control({ match: '/search', status: 503, times: 2 })
  expect(await statuses(4)).toEqual([503, 503, 500, 500])
  await ask('/control', { method: 'DELETE' })
  expect(await statuses(1)).toEqual([200])
})

test('a delayed request gets its own answer, later', async () => {
  const { ask, control } = startWorld()
  await control({ match: '/search', delay: 60 })
  const start = Date.now()
  expect(await (await ask(searchTv)).json()).toHaveProperty('products')
  expect(Date.now() - start).toBeGreaterThan(50)
})

test('a world lists its requests, keeps its own time, and can be reset', async () => {
  const { ask, requests } = startWorld()
  await ask('/clock', { method: 'PUT', body: JSON.stringify({ now: '2026-12-17T20:30:00-03:00' }) })
  await ask(searchTv)
  await ask('/events/app/seen?by=1', { method: 'POST', body: '{"id":7}' })
  await ask('/nobody/here')
  expect(await requests()).toEqual([
    { method: 'GET', path: '/search/search', query: { content: 'tv 4k', limit: '1' } },
    { method: 'POST', path: '/events/app/seen', query: { by: '1' }, body: { id: 7 } },
    { method: 'GET', path: '/nobody/here', query: {} },
  ])
  const [offer] = (await (await ask('/offers/daily_offer')).json()) as { finalDate: string }[]
  expect(offer?.finalDate).toMatch(/^2026-12-18T05:30/)

  await ask('', { method: 'DELETE' })
  expect(await requests()).toEqual([])
})

const filtro = encodeURIComponent('[{"id":"variation.delivery","value":"prime","fixed":true}]')

test.each([
  [
    'a search keeps its filters',
    `/busca/?filtro=${filtro}`,
    `/busca?s_term=&filtro=${filtro}&sourcetype=search`,
  ],
  [
    'a page leaves what its screen reads',
    '/categoria/automotivo/pneus?comboType=tire&title=Pneus',
    '/categoria/automotivo/pneus',
  ],
])('of a link, the address of %s', async (_case, link, url) => {
  const { ask } = startWorld()
  const answer = await ask(`/slugs/slug/pilostra/url${link}`)
  expect(await answer.json()).toMatchObject({ url })
})
