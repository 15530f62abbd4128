import { createBackEnds } from '../app'
import { people } from '../people'

const { customerId, token } = people.ana

test('what was just paid is the newest order wherever orders are told, in the colour and for the amount of the basket', async () => {
  const backEnds = createBackEnds()
  const ask = async <Answer>(path: string, body?: object) => {
    const init = { method: body ? 'POST' : 'GET', body: JSON.stringify(body), headers: { token } }
    const answer = await backEnds.request(`/worlds/test${path}`, init)
    return (answer.status === 204 ? undefined : await answer.json()) as Answer
  }
  const cart = `/cart/cart/carrinho-${customerId}`
  await ask(`${cart}/line`, { sku: '129100010' })
  await ask(`${cart}/order`, { selectedAddressId: 'a3' })

  const account = '/accounts/pilo/merrowt-bff/order'
  type List = { result: { orders: { data: { orderId: string; name: string }[] } } }
  const [newest] = (await ask<List>(account)).result.orders.data
  expect(newest?.name).toBe('~Smartphone Zelmo Nova 12 64GB Dual Chip Tela 6.5" - Azul~')
  const detail = await ask<{ result: { summaries: object } }>(`${account}/${newest?.orderId}`)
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
