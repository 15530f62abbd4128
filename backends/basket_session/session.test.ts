import { createBackEnds } from '../app'
import { people } from '../people'
import { colours } from '../catalogue/colours'
import { products } from '../catalogue/products'
import { sampleProducts } from '../catalogue/samples'
import { storeChain } from '../catalogue/sellers'

type Component = { rel: string; behaviour: string; payload: Record<string, never> }
type Answer = { screen: string; meta: object; components: Component[] }

const { customerId, token } = people.ana
const inStock = products.filter(({ variations }) => variations.every(({ stock }) => stock > 9))

type Line = { sku: string; storeId?: string; sellerStoreId?: string }

/** Ana's session over a cart with so many products, or with these lines. */
async function startSession(wanted: number | Line[]) {
  const backEnds = createBackEnds()
  const post = async (path: string, body: object, accessToken = token) => {
    const init = { method: 'POST', body: JSON.stringify(body), headers: { 'access-token': accessToken } }
    const reply = await backEnds.request(`/worlds/test/${path}`, init)
    return (reply.ok ? await reply.json() : { screen: reply.status }) as Answer
  }
  const lines = Array.isArray(wanted)
    ? wanted
    : inStock.slice(0, wanted).map(({ variations }) => ({ sku: variations[0]!.sku }))
  for (const line of lines) await post('cart/cart/c1/line', line)
  const session = 'basket-session/pilo/api/v1/bff-checkout/session'
  let last = await post(`${session}/create`, { customerId, cartId: 'c1', zipCode: '01310-100' })
  const act = async (type: string, payload = {}) =>
    (last = await post(`${session}/action`, { type, payload, meta: last.meta }))
  return {
    post: (path: string, body: object, by?: string) => post(`${session}/${path}`, body, by),
    act,
    last,
  }
}
const payloadOf = ({ components }: Answer, rel: string) =>
  components.find((component) => component.rel === rel)?.payload as never as Record<string, never>

test('what is shown of the lines, the delivery and a coupon adds up to the total', async () => {
  const { act } = await startSession(2)
  await act('GO_TO_COUPON')
  await act('APPLY_COUPON', { couponId: 'bemvindo5' })
  const basket = await act('GO_TO_BASKET')
  const lines = payloadOf(basket, 'product-list') as unknown as {
    payload: { pricing: { to: number } }
  }[]
  const summary = payloadOf(basket, 'summary') as unknown as Record<
    string,
    { payload: { total: number } }
  > & {
    products: { total: number }
    payment: { totalWithInstallment: number }
  }
  const cents = (reais = 0) => Math.round(reais * 100)
  const products = lines.reduce((sum, { payload }) => sum + cents(payload.pricing.to), 0)
  const { freight, coupon, payment } = summary
  expect(cents(summary.products.total)).toBe(products)
  expect(cents(coupon?.payload.total)).toBe(Math.round(products * 0.05))
  expect(cents(payment.totalWithInstallment)).toBe(
    products + cents(freight?.payload.total) - cents(coupon?.payload.total),
  )
})

test('a line is named and shown as the variation that was bought', async () => {
  const { name, colour, variations } = inStock.find(
    (product) =>
      product.name.endsWith(product.colour) && product.variations.at(-1)?.colour !== product.colour,
  )!
  const bought = variations.at(-1)!
  const { last } = await startSession([bought])
  const lines = payloadOf(last, 'product-list') as unknown as {
    payload: { name: string; image: string }
  }[]
  expect(lines[0]?.payload.name).toBe(name.replace(colour, bought.colour))
  expect(lines[0]?.payload.image).toContain(colours[bought.colour].slice(1))
})

test('an emptied basket gets its own screen', async () => {
  const { last, act } = await startSession(1)
  expect(last.screen).toBe('BASKET')
  const { screen, components } = await act('CHANGE_QUANTITY', { lineId: 'l1', quantity: 0 })
  expect(screen).toBe('EMPTY_BASKET')
  expect(components.map(({ rel }) => rel)).toEqual(['metrics'])
})

test.each([
  ['sent', 'FAST', 'ZIPCODE'],
  ['picked up', 'KELM', 'PICKUPINSTORE'],
])('the delivery of a basket that is %s is shown accordingly', async (_case, freightOptionId, behaviour) => {
  const { act } = await startSession(1)
  const { components } = await act('SELECT_DELIVERY', { zipCode: '01310100', freightOptionId })
  expect(components.find(({ rel }) => rel === 'delivery')?.behaviour).toBe(behaviour)
})

test('a store’s basket is still for pick-up when all that it holds has sold out', async () => {
  const sku = `${sampleProducts.soldOut}00`
  const { last } = await startSession([{ sku, storeId: storeChain.id, sellerStoreId: '501' }])
  expect(last.components.find(({ rel }) => rel === 'delivery')?.behaviour).toBe('PICKUPINSTORE')
})

test('a screen can be restored from its metadata, but not with another customer’s token', async () => {
  const { last, act, post } = await startSession(2)
  await act('REMOVE_PRODUCT', { lineId: 'l1' })
  const again = await post('restore', last.meta)
  expect(payloadOf(again, 'product-list')).toHaveLength(1)
  expect((await post('restore', last.meta, people.bruno.token)).screen).toBe(401)
})

test.each([
  ['an unknown one', 'XYZ', ['ticket-input', 'summary', 'error']],
  ['a known one', 'CASA10', ['ticket-input', 'applied-coupon', 'summary']],
])('a coupon: %s', async (_case, couponId, rels) => {
  const { act } = await startSession(1)
  await act('GO_TO_COUPON')
  const { screen, components } = await act('APPLY_COUPON', { couponId })
  expect(screen).toBe('TICKET')
  expect(components.map(({ rel }) => rel)).toEqual(rels)
})

test.each([
  ['is refused with a wrong code', '000', 'PAYMENT', 'checkoutError'],
  ['pays the order', '123', 'ORDER_PLACED', 'payment-methods'],
])('a saved card %s', async (_case, securityCode, current, rel) => {
  const { act } = await startSession(1)
  type Step = { current: string; data: { rel: string; payload: { quantity: number; total: number }[] }[] }
  const { data } = (await act('GO_TO_PAYMENT')) as unknown as Step
  const plan = data.find((entry) => entry.rel === 'installments')?.payload[0]
  const order = { securityCode, installmentQuantity: plan?.quantity, amount: plan?.total }
  const step = (await act('PLACE_ORDER', order)) as unknown as Step
  expect(step.current).toBe(current)
  expect(step.data.map((entry) => entry.rel)).toContain(rel)
})

test('the amounts of every plan add up, and the basket promises the right number of free instalments', async () => {
  type Sum = { price: number }
  type Placed = {
    products: Sum
    freight: Sum
    discounts: Sum[]
    payment: { interestAmount: number }
    total: number
  }
  type Step = { data: { rel: string; payload: unknown }[] }
  const read = <Payload>({ data }: Step, wanted: string) =>
    data.find(({ rel }) => rel === wanted)?.payload as Payload
  type Plan = { quantity: number; total: number; interestRate: number }
  for (const place of [0, 1, 2]) {
    const { act, last } = await startSession(8)
    const { payment } = payloadOf(last, 'summary') as unknown as {
      payment: { bestInterestlessInstallment: number }
    }
    const plans = read<Plan[]>((await act('GO_TO_PAYMENT')) as unknown as Step, 'installments')
    expect(plans.findLast(({ interestRate }) => !interestRate)?.quantity).toBe(
      payment.bestInterestlessInstallment,
    )
    const { quantity, total } = plans[place]!
    const order = { securityCode: '123', installmentQuantity: quantity, amount: total }
    const placed = read<Placed>((await act('PLACE_ORDER', order)) as unknown as Step, 'summary')
    const { products, freight, discounts } = placed
    const off = discounts.reduce((sum, { price }) => sum + price, 0)
    expect(placed.total).toBe(total)
    expect(products.price + freight.price + placed.payment.interestAmount - off).toBeCloseTo(total, 5)
  }
})

test.each([
  {
    name: 'diego',
    zipCode: '01310-100',
    whole: 'até 32 dias úteis (exceto pré-venda)',
    lines: { notebook: 'até 2 dias úteis após 31/01/2027', 'fone de ouvido': 'até 32 dias úteis' },
  },
  {
    name: 'fabio',
    zipCode: '69005-140',
    whole: 'até 12 dias úteis',
    lines: { sofá: undefined, 'smart tv': 'até 12 dias úteis' },
  },
] as const)(
  'each line of $name tells its own delivery, and the basket that of its slowest',
  async ({ name, zipCode, whole, lines }) => {
    const { customerId, token: accessToken } = people[name]
    const backEnds = createBackEnds()
    const now = JSON.stringify({ now: '2026-12-17T20:30:00-03:00' })
    await backEnds.request('/worlds/test/clock', { method: 'PUT', body: now })
    const session = '/worlds/test/basket-session/ovra/api/v1/bff-checkout/session'
    const reply = await backEnds.request(`${session}/create`, {
      method: 'POST',
      body: JSON.stringify({ customerId, cartId: `carrinho-${customerId}`, zipCode }),
      headers: { 'access-token': accessToken },
    })
    const basket = (await reply.json()) as Answer
    type Line = { payload: { name: string; delivery?: { deliveryText: string } } }
    const shown = payloadOf(basket, 'product-list') as unknown as Line[]
    const textOf = (start: string) =>
      shown.find(({ payload }) => payload.name.toLowerCase().startsWith(start))?.payload.delivery
        ?.deliveryText
    expect(payloadOf(basket, 'delivery')?.text).toBe(whole)
    expect(Object.fromEntries(Object.keys(lines).map((start) => [start, textOf(start)]))).toEqual(lines)
  },
)

test('a basket of several stores can be reduced to the online products, or to what one store hands over or sends', async () => {
  const { customerId, token: accessToken } = people.gabi
  const reply = await createBackEnds().request(
    '/worlds/test/basket-session/ovra/api/v1/bff-checkout/session/create',
    {
      method: 'POST',
      body: JSON.stringify({ customerId, cartId: `carrinho-${customerId}` }),
      headers: { 'access-token': accessToken },
    },
  )
  type Choice = { id?: string; payload: { products: object[]; productsToBeRemoved: string } }
  const choices = payloadOf((await reply.json()) as Answer, 'o2o-conflict-modal') as unknown as Choice[]
  expect(
    choices.map(({ id, payload }) => [id, payload.products.length, payload.productsToBeRemoved]),
  ).toEqual([
    [undefined, 1, 'l1,l2,l3,l4'],
    ['501', 2, 'l3,l4,l5'],
    ['502', 1, 'l1,l2,l4,l5'],
    ['503', 1, 'l1,l2,l3,l5'],
  ])
})
