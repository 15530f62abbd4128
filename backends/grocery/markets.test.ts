/*
 * Checks through real requests that the promised times follow the world's clock, with and without
 * a version of the list already held by the client.
 */
import { createBackEnds } from '../app'

type Store = { slug: string; deliveryDates: Record<string, { deliveryString: string } | undefined> }

test('markets offer no hours that have passed, not even with a cached list', async () => {
  const backEnds = createBackEnds()
  // Sets the clock before asking, since the answer depends on it. `known` is the version from an
  // earlier answer.
  const promises = async (time: string, known = '') => {
    const now = JSON.stringify({ now: `2026-12-17T${time}:00-03:00` })
    await backEnds.request('/worlds/test/clock', { method: 'PUT', body: now })
    const headers = { 'x-tuk-integrity': known }
    const answer = await backEnds.request('/worlds/test/grocery-gateway/bff/stores/v1?postalCode=01310100', {
      headers,
    })
    // A 304 has no body to parse. The empty list makes both texts undefined, so a wrongly accepted
    // version fails the comparison.
    const stores = answer.status === 304 ? [] : ((await answer.json()) as Store[])
    // The second market only offers pick-up, so its text is found under 1.
    const told = ['jardim-novo', 'deposito-santa-fe'].map((wanted) => {
      const { deliveryDates = {} } = stores.find(({ slug }) => slug === wanted) ?? {}
      return (deliveryDates[0] ?? deliveryDates[1])?.deliveryString
    })
    return { told, version: answer.headers.get('x-tuk-integrity') ?? '' }
  }
  // The last minute before the 18h slot begins; one minute later the old version must no longer be
  // accepted.
  const { told, version } = await promises('17:59')
  expect(told).toEqual(['entrega hoje, das 18h às 20h', 'retire hoje, até as 21h'])
  const tomorrow = 'entrega amanhã, das 18h às 20h'
  expect((await promises('18:00', version)).told).toEqual([tomorrow, 'retire hoje, até as 21h'])
  expect((await promises('21:30')).told).toEqual([tomorrow, 'retire amanhã, até as 21h'])
})
