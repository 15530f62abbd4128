/*
 * Tests the saved products by sending requests to the back ends, without a screen. Each test
 * creates its own back ends and works in a world called `test`. The tests cover paging and
 * refusals, the merge at the login, and the price of a variation compared with the basket's.
 */
import { createBackEnds } from '../app'
import { pricedLine } from '../basket/pricedLine'
import { money } from '../catalogue/money'
import { products } from '../catalogue/products'
import { people, visitorsList } from '../people'

type List = { products: { prodId: string; sku: { id: string } }[]; _result: { total: number } }

function startLists() {
  const backEnds = createBackEnds()
  const read = async (query: Record<string, string>) => {
    const answer = await backEnds.request(`/worlds/test/wishlist/saved?${new URLSearchParams(query)}`)
    return { status: answer.status, body: (await answer.json()) as List }
  }
  const send = (path: string) => backEnds.request(`/worlds/test/wishlist${path}`, { method: 'POST' })
  return { read, send }
}
/**
 * Leaves the person's other fields out, since the result is spread into the query.
 */
const loginOf = ({ customerId, token }: { customerId: string; token: string }) => ({ customerId, token })

test('saved products come in pages, and an empty list is refused', async () => {
  const { read } = startLists()
  const clara = loginOf(people.clara)
  // The 24 saved products come as pages of 10, 10 and 4.
  const pages = await Promise.all(['0', '10', '20'].map((offset) => read({ ...clara, limit: '10', offset })))
  const ids = pages.flatMap(({ body }) => body.products.map(({ sku }) => sku.id))
  // A set, so a product that came on two pages would make the count too small.
  expect(new Set(ids).size).toBe(24)
  expect(pages[0]?.body._result.total).toBe(24)
  expect((await read(loginOf(people.bruno))).status).toBe(422)
  expect((await read({ ...clara, token: 'x' })).status).toBe(401)
})

test('a visitor’s products are merged into the customer’s list at the login, once', async () => {
  const { read, send } = startLists()
  const bruno = loginOf(people.bruno)
  const merge = `/temporary-list/${visitorsList}/merge-wishlist?${new URLSearchParams(bruno)}`
  // Read before the merge, because that empties the visitor's list.
  const { body } = await read({ temporaryListId: visitorsList })
  await send(merge)
  // The second merge must change nothing; the comparison below would show doubled products.
  await send(merge)
  expect((await read(bruno)).body.products).toEqual(body.products)
  // The list is empty after the merge, hence the 422.
  expect((await read({ temporaryListId: visitorsList })).status).toBe(422)
})

test('a saved variation has the same price as in the basket', async () => {
  const backEnds = createBackEnds()
  const inBasket = (sku: string) => pricedLine({ id: '', sku, quantity: 1, services: [] }).cents
  // Picks variations that cost more in the basket than the product's own price. With others, the
  // test would pass even if the cell showed the product's price.
  const dearer = products
    .flatMap(({ cents, variations }) => variations.filter(({ sku }) => inBasket(sku) > cents))
    .slice(0, 3)
  const body = JSON.stringify({ products: dearer.map(({ sku }) => ({ sku })) })
  await backEnds.request('/worlds/test/basket/saved/temporary-list/nova/product', { method: 'POST', body })
  const answer = await backEnds.request('/worlds/test/wishlist/saved?temporaryListId=nova')
  const saved = ((await answer.json()) as { products: { productSku: string; price: string }[] }).products
  // Without this check, an empty list would pass the comparison below.
  expect(saved).toHaveLength(3)
  expect(saved.map(({ price }) => price)).toEqual(saved.map(({ productSku }) => money(inBasket(productSku))))
})
