import { createBackEnds } from '../app'
import { people } from '../people'

const { customerId, token } = people.ana

const cart = `/cart/cart/carrinho-${customerId}`
const account = '/accounts/pilo/merrowt-bff'

function startShop() {
  const backEnds = createBackEnds()
  return async <Answer>(path: string, body?: object, method = body ? 'POST' : 'GET') => {
    const init = { method, body: JSON.stringify(body), headers: { token } }
    const answer = await backEnds.request(`/worlds/test${path}`, init)
    return (answer.status === 204 ? undefined : await answer.json()) as Answer
  }
}
type Card = {
  orderId: string
  deliveryId: string
  name: string
  label?: string
  actualEvent: string
  timeline: { id: string }[]
  secondaryActions: { id: string; resource: { href: string } }[]
}
type List = { result: { orders: { data: Card[] } } }

test('what was just paid is the newest order wherever orders are told, in the colour and for the amount of the basket', async () => {
  const ask = startShop()
  for (const sku of ['129100010', 'unknown']) await ask(`${cart}/line`, { sku })
  await ask(`${cart}/order`, { selectedAddressId: 'a3' })

  const [newest, older] = (await ask<List>(`${account}/order`)).result.orders.data
  expect(older?.orderId).not.toBe(newest?.orderId)
  expect(newest?.name).toBe('~Smartphone Zelmo Nova 12 64GB Dual Chip Tela 6.5" - Azul~')
  const detail = await ask<{ result: { summaries: object } }>(`${account}/order/${newest?.orderId}`)
  expect(detail.result.summaries).toMatchObject({
    payment: { sale: { name: '1 produto', description: '~R$ 1.299,00~' } },
    address: { city: '~Belo Horizonte~' },
  })
  const [last] = await ask<{ orderId: string }[]>(
    `/offers/last-order?customerId=${customerId}&token=${token}`,
  )
  expect(last?.orderId).toBe(newest?.orderId)
  expect(await ask(cart)).toMatchObject({ lines: [] })
})

test('of a parcel only the chosen units are cancelled and refunded, and they went no further than that', async () => {
  const ask = startShop()
  await ask('/clock', { now: '2026-12-17T23:30:00' }, 'PUT')
  await ask(`${cart}/line`, { sku: '129100000' })
  for (const _unit of [1, 2, 3]) await ask(`${cart}/line`, { sku: '129100010' })
  await ask(`${cart}/order`, {})
  const parcels = async () => (await ask<List>(`${account}/order?limit=2`)).result.orders.data
  const [parcel] = await parcels()
  expect(parcel?.label).toBe('4 produtos')

  const [, second] = parcel!.secondaryActions.filter(({ id }) => id === 'CANCEL')
  const query = second!.resource.href.split('?')[1]
  type Asked = { result: [{ productObj: object; quantityOptions: object[] }] }
  const [{ productObj, quantityOptions }] = (await ask<Asked>(`${account}/exchange?${query}`)).result
  expect(quantityOptions).toMatchObject(
    [1299, 2598, 3897].map((value) => ({ refundOptions: { refundValues: [{ value }, { value }] } })),
  )
  const cancel = () =>
    ask(`${account}/instance`, [
      { id: 'CANCEL', obj: productObj },
      { id: 'QUANTITY', obj: { quantity: 2 } },
    ])
  expect(await cancel()).toEqual({ success: true })
  expect(await cancel()).toEqual({ success: false })

  const [rest, cancelled] = await parcels()
  expect(rest).toMatchObject({ label: '2 produtos', actualEvent: 'PAYMENT_APPROVED' })
  expect(cancelled).toMatchObject({
    orderId: rest?.orderId,
    label: '2 produtos',
    name: expect.stringContaining('Azul'),
  })
  expect(cancelled?.timeline.map(({ id }) => id)).toEqual(['ORDER_INCLUDED', 'PAYMENT_APPROVED', 'CANCELLED'])
  const { orderId, deliveryId } = cancelled!
  const tracking = await ask<object>(
    `${account}/delivery-tracking?orderId=${orderId}&deliveryId=${deliveryId}`,
  )
  expect(tracking).toMatchObject({
    result: {
      tracking: {
        timeline: {
          events: [
            { id: 'APPROVED', steps: [{ date: '17/12' }, { date: '17/12' }] },
            { id: 'DELIVERED', status: 'CANCELED', steps: [{ date: '17/12' }] },
          ],
        },
      },
    },
  })
})
