import { createBackEnds } from './app'
import { people, type PersonKey } from './people'

test.each<[PersonKey, isAnnounced: boolean]>([
  ['ana', true],
  ['joana', false],
])('%s gets one message about an order that is on its way, if there is one', async (key, isAnnounced) => {
  const { customerId, token } = people[key]
  const backEnds = createBackEnds()
  const ask = async <Answer>(path: string) =>
    (await (await backEnds.request(`/worlds/t/${path}`, { headers: { token } })).json()) as Answer
  type Inbox = { messages: { title: string; message: string }[] }
  const { messages } = await ask<Inbox>(
    `inbox/pilo/customer/${customerId}/notification?token=${token}&limit=50`,
  )
  const announced = messages.filter(({ title }) => title === 'Seu pedido saiu para entrega')
  expect(announced).toHaveLength(isAnnounced ? 1 : 0)

  type Orders = { result: { orders: { data: { name: string; actualEvent: string }[] } } }
  const { result } = await ask<Orders>('accounts/pilo/merrowt-bff/order')
  const onItsWay = result.orders.data.find(({ actualEvent }) => actualEvent === 'WAITING_DELIVERY')
  const product = onItsWay?.name.replaceAll('~', '').split(' - ')[0]
  expect(announced.map(({ message }) => message)).toEqual(
    product ? [`A caminho: ${product}. Acompanhe pelo app.`] : [],
  )
})
