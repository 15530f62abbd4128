import { startPhone, world } from '../../../testing/phone'
import { createAppSessionRequest, createRestoreSessionRequest, sendToSession } from './sessionRequests'

test('the session gets its record back unchanged, including nulls', async () => {
  const { breakBackEnd, requests } = startPhone({ brand: 'teka' })
  const meta = { customerToken: '', step: 3, address: null, carts: [{ coupon: null }] }
  await breakBackEnd({ match: '/session/', body: { screen: 'BASKET', meta, components: [] } })
  const base = `${world}/basket-session/teka/api/v1/bff-checkout`
  const opened = await sendToSession(createAppSessionRequest(base, '', { qarvContext: {} }))
  await sendToSession(createRestoreSessionRequest(base, opened.meta!))
  expect((await requests()).at(-1)?.body).toEqual(meta)
})
