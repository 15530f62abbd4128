import { createBackEnds } from '../app'
import { money } from '../catalogue/money'
import { sampleProducts } from '../catalogue/samples'
import { storeChain } from '../catalogue/sellers'
import { people } from '../people'

const { customerId, token } = people.ana

const cart = `/cart/cart/carrinho-${customerId}`
const account = '/accounts/pilo/merrowt-bff'

function startShop(token: string = people.ana.token) {
  const backEnds = createBackEnds()
  return async <Answer>(path: string, body?: object, method = body ? 'POST' : 'GET') => {
    const init = {
      method,
      body: JSON.stringify(body),
      headers: { token, 'access-token': token, Authorization: token },
    }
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

test('a paid basket becomes the newest order in the account and on the home, with the basket’s colour and amount', async () => {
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

test('an order has the address, delivery date and condition that the basket showed', async () => {
  const ask = startShop()
  // Late on Thursday in São Paulo, and Friday elsewhere.
  await ask('/clock', { now: '2026-12-18T01:30:00Z' }, 'PUT')
  const used = sampleProducts.usedBesideNew
  await ask(`${cart}/line`, { sku: `${used}00`, condition: 'USED' })
  const place = { cartId: `carrinho-${customerId}`, zipCode: '80020010' }
  type Delivery = { freight: { result: { options: { eta: { date: string } }[] } } }
  const { freight } = await ask<Delivery>(
    `/basket/quelvo/run-query/basket-native/get-freight-with-promotion/1?${new URLSearchParams(place)}`,
  )
  await ask(`${cart}/order`, { persistentCep: place.zipCode })

  const promised = freight.result.options[0]!.eta.date.slice(0, 10).split('-').toReversed().join('/')
  const query = `customerId=${customerId}&token=${token}`
  const [last] = await ask<{ orderId: string; deliveries: object[] }[]>(`/offers/last-order?${query}`)
  expect(last?.deliveries).toMatchObject([{ orderDate: '17/12/2026', deliveryPromissedDate: promised }])
  expect(await ask<object>(`${account}/order/${last?.orderId}`)).toMatchObject({
    result: {
      summaries: { address: { zipCode: '80020-010', city: '~Curitiba~' } },
      session: { items: [{ tagList: [{ id: 'USED_3P' }] }] },
    },
  })
})

test('an order for pick-up is ready in its store even if the app names the courier; one sent from the store goes home', async () => {
  const ask = startShop()
  const line = { sku: `${sampleProducts.colours}00`, storeId: storeChain.id, sellerStoreId: '501' }
  const orderBy = async (freightOptionId: string, more = {}) => {
    await ask(`${cart}/line`, { ...line, ...more })
    const way = freightOptionId && `&freightOptionId=${freightOptionId}`
    await ask(`/basket/summary/cart-summary?cartId=carrinho-${customerId}&cep=01310100${way}`)
    await ask(`${cart}/order`, { selectedAddressId: 'a1', freightOptionId: 'EXPRESS' })
    const [card] = (await ask<List>(`${account}/order`)).result.orders.data
    const { result } = await ask<{ result: { summaries: { address: { address: string } } } }>(
      `${account}/order/${card?.orderId}`,
    )
    return [card?.actualEvent, result.summaries.address.address]
  }
  expect(await orderBy('')).toEqual(['PICKUP_READY', '~Loja Paulista~ - ~Av. Paulista~'])
  const [last] = await ask<{ deliveries: { eventName: string; sentDate?: string }[] }[]>(
    `/offers/last-order?customerId=${customerId}&token=${token}`,
  )
  expect(last?.deliveries[0]?.eventName).toBe('PICKUP_READY')
  expect(last?.deliveries[0]?.sentDate).toBeUndefined()
  const sent = ['PAYMENT_APPROVED', '~Avenida Paulista~']
  expect(await orderBy('EXPRESS')).toEqual(sent)
  expect(await orderBy('EXPRESS', { isSentFromStore: true })).toEqual(sent)
})

const television = { sku: '129200300' }
const fromStore = { sku: `${sampleProducts.colours}00`, storeId: storeChain.id, sellerStoreId: '501' }

test.each([
  ['paid from the choice among several baskets', television, 'FAST', {}],
  ['sent to a postal code', television, 'FAST', { persistentCep: '01310100' }],
  [
    'sent from a store',
    { ...fromStore, isSentFromStore: true },
    'PICK_UP_IN_STORE',
    { selectedAddressId: 'a1', freightOptionId: 'EXPRESS' },
  ],
])('an order %s costs what the basket said', async (_case, line, preferredFreightOptionId, cookies) => {
  const ask = startShop()
  await ask(`${cart}/line`, line)
  type Basket = { components: { rel: string; payload: { total: number; freight: object } }[] }
  const { components } = await ask<Basket>('/basket-session/pilo/api/v1/bff-checkout/session/create', {
    ...{ customerId, cartId: `carrinho-${customerId}`, zipCode: '01310100' },
    preferredFreightOptionId,
  })
  const said = components.find(({ rel }) => rel === 'summary')?.payload
  expect(said?.freight).not.toMatchObject({ payload: { total: 0 } })
  await ask(`${cart}/order`, cookies)
  const [card] = (await ask<List>(`${account}/order`)).result.orders.data
  expect(await ask(`${account}/order/${card?.orderId}`)).toMatchObject({
    result: {
      summaries: { payment: { purchase: { description: `~${money(Math.round(100 * said!.total))}~` } } },
    },
  })
})

test('who tries the subscription with an order can cancel that, and buy a year all the same', async () => {
  const { customerId: id, token: key } = people.fabio
  const ask = startShop(key)
  // Not everything in this cart is sent to the customer's home.
  await ask(`/cart/cart/carrinho-${id}/line/l1`, undefined, 'DELETE')
  await ask(`/cart/cart/carrinho-${id}/order`, {
    selectedAddressId: 'f1',
    freightOptionId: 'CONVENTIONALPRIME',
  })
  type Detail = { orderId: string; _warnings: object[] }
  const detail = () => ask<Detail>(`/subscription/customer-prime/${id}`)
  const { orderId, _warnings } = await detail()
  expect(_warnings).toEqual([])
  const card = (await ask<List>(`${account}/order`)).result.orders.data.find((one) => one.orderId === orderId)
  const { href = '' } = card?.secondaryActions.find((action) => action.id === 'CANCEL')?.resource ?? {}
  type Asked = { result: [{ productObj: object }] }
  const [{ productObj }] = (await ask<Asked>(`${account}/exchange?${href.split('?')[1]}`)).result
  expect(await ask(`${account}/instance`, [{ id: 'CANCEL', obj: productObj }])).toEqual({ success: true })
  expect((await detail())._warnings).toEqual([{ code: 'TRIAL_RENOVATION_CANCELED' }])

  const membership = () => ask<object>(`/subscription/customer-prime/${id}/subscription`)
  expect(await membership()).toMatchObject({ subscriptions: [{ primeType: 'TRIAL' }] })
  // The app puts the year into the cart.
  await ask(`/cart/cart/carrinho-${id}/line`, { sku: '123064426' })
  await ask(`/cart/cart/carrinho-${id}/line`, { sku: '129200300' })
  await ask(`/cart/cart/carrinho-${id}/order`, { selectedAddressId: 'f1' })
  const newest = (await ask<List>(`${account}/order`)).result.orders.data.slice(0, 2)
  expect(newest.map(({ name }) => name)).toEqual([
    expect.stringContaining('Smart TV'),
    '~Assinatura de frete grátis~',
  ])
  expect(await membership()).toMatchObject({ subscriptions: [{ primeType: 'STANDARD' }] })
  expect((await detail())._warnings).toEqual([])
})

test('only the chosen units of a parcel are cancelled and refunded, as paid with the coupon, and their tracking ends there', async () => {
  const ask = startShop()
  await ask('/clock', { now: '2026-12-17T23:30:00' }, 'PUT')
  await ask(`${cart}/line`, { sku: '129100000' })
  for (const _unit of [1, 2, 3]) await ask(`${cart}/line`, { sku: '129100010' })
  await ask(`${cart}/coupon/BEMVINDO5`, {}, 'PUT')
  await ask(`${cart}/order`, {})
  const parcels = async () => (await ask<List>(`${account}/order?limit=2`)).result.orders.data
  const [parcel] = await parcels()
  expect(parcel?.label).toBe('4 produtos')

  const [, second] = parcel!.secondaryActions.filter(({ id }) => id === 'CANCEL')
  const query = second!.resource.href.split('?')[1]
  type Asked = { result: [{ productObj: object; quantityOptions: object[] }] }
  const [{ productObj, quantityOptions }] = (await ask<Asked>(`${account}/exchange?${query}`)).result
  expect(quantityOptions).toMatchObject(
    [1234.05, 2468.1, 3702.15].map((value) => ({ refundOptions: { refundValues: [{ value }, { value }] } })),
  )
  const cancel = () =>
    ask(`${account}/instance`, [
      { id: 'CANCEL', obj: productObj },
      { id: 'QUANTITY', obj: { quantity: 2 } },
      { id: 'REFUND', obj: { refunds: [{ id: 'VOUCHER' }] } },
    ])
  expect(await cancel()).toEqual({ success: true })
  expect(await cancel()).toEqual({ success: false })
  type Vouchers = { result: { vouchersList: { values: { totalValue: string }[] }[] } }
  const [available] = (await ask<Vouchers>(`${account}/voucher`)).result.vouchersList
  expect(available?.values.filter(({ totalValue }) => totalValue === '~R$ 2.468,10~')).toHaveLength(1)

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

test.each([
  ['the newest order, which is on its way', 0, /Chega amanhã/],
  ['one of two pieces that were just bought', 2, /Quero cancelar/],
])('the conversation with the shop stays after cancelling %s', async (_case, bought, said) => {
  const ask = startShop()
  for (let piece = 0; piece < bought; piece++) await ask(`${cart}/line`, { sku: '129100010' })
  if (bought) await ask(`${cart}/order`, {})
  const parcels = async () => (await ask<List>(`${account}/order`)).result.orders.data
  const [{ orderId, deliveryId, secondaryActions }] = (await parcels()) as [Card]
  const message = { orderId, deliveryId, messageType: 'TEXT', message: 'Quero cancelar' }
  if (bought) await ask('/accounts/pelmo/customer/chats', message)
  const query = secondaryActions.find(({ id }) => id === 'CANCEL')?.resource.href.split('?')[1]
  type Asked = { result: [{ productObj: object }] }
  const [{ productObj }] = (await ask<Asked>(`${account}/exchange?${query}`)).result
  await ask(`${account}/instance`, [{ id: 'CANCEL', obj: productObj }])
  const cancelled = (await parcels()).find(({ actualEvent }) => actualEvent === 'CANCELLED')
  const chat = await ask(`${account}/chat?orderId=${orderId}&deliveryId=${cancelled?.deliveryId}`)
  expect(JSON.stringify(chat)).toMatch(said)
})
