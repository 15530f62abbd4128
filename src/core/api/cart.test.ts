/*
 * Takes a cart through its changes against a simulated back end and checks the request and the
 * result of each step. The main distinction is between three outcomes: success, a refusal that
 * carries the back end's reply, and a failure without any reply. The filler, which adds several
 * products by one address, is checked for that address as well as for its outcome.
 */
import { startPhone } from '../../../testing/phone'
import { CartApiClient, CartService } from './cart'

const sku = '1292000-1'
const lastRequest = async (phone: ReturnType<typeof startPhone>) => (await phone.requests()).at(-1)

test('lines of the cart are added, changed and removed, and each change gives the new cart', async () => {
  const phone = startPhone({ customer: 'ana' })
  const cart = new CartService('kelmStore')
  // The slash in the cart's id is deliberate: it must arrive as c%2F1, or it would split the path.
  const added = await cart.addLine('c/1', sku, '5293', '501')
  expect(added).toMatchObject({ lines: [{ id: 'l1', quantity: 1, storeId: '5293' }] })
  expect(await lastRequest(phone)).toMatchObject({
    method: 'POST',
    path: '/cart/cart/c%2F1/line',
    query: { c_prime: 'true' },
    body: { sku, storeId: '5293', sellerStoreId: '501' },
  })
  // These steps depend on the line added above. Line changes give the bare cart, while getCart
  // gives the whole response, with status and data.
  expect(await cart.updateLine('c/1', 'l1', { quantity: 3 })).toMatchObject({ lines: [{ quantity: 3 }] })
  expect(await cart.deleteLine('c/1', 'l1')).toMatchObject({ lines: [] })
  expect(await cart.getCart('c/1')).toMatchObject({ status: 200, data: { lines: [] } })
})

test('a refused line gives the reply with the reason; without a reply, a failure without status', async () => {
  const phone = startPhone()
  const cart = new CartService('kelmStore')
  await cart.addLine('c1', sku)
  // A refusal resolves with the reply instead of rejecting, so callers can read the largest
  // allowed quantity from it.
  expect(await cart.updateLine('c1', 'l1', { quantity: 99 })).toMatchObject({
    status: 422,
    data: { additionalInfo: [{ key: 'maxAllowedQuantity' }] },
  })
  phone.shell.lose('ShellEventManager.getQarvContext')
  const failure = await cart.addLine('c1', sku)
  expect(failure).toBeInstanceOf(Error)
  expect(failure).not.toHaveProperty('status')
})

test('says whether a coupon was accepted', async () => {
  startPhone()
  const cart = new CartService('hotsite')
  expect(await cart.applyCoupon('c1', 'VOLTE30')).toBe(true)
  expect(await cart.applyCoupon('c1', 'nada')).toBe(false)
})

test('the filler puts several products into the cart; a failure has no status', async () => {
  const phone = startPhone()
  const cart = new CartService('home')
  const products = [
    { productSku: 11, partnerId: 22 },
    { productSku: 33, partnerId: 44 },
  ]
  expect(await cart.fetchCartFiller('c1', products)).toMatchObject({ status: 200 })
  const asked = await lastRequest(phone)
  expect(asked?.path).toBe('/cart/filler-v2')
  // Numeric skus and partner ids are sent as texts.
  expect(asked?.query).toMatchObject({
    c_prime: 'false',
    data: '{"cart":{"id":"c1"},"products":[{"sku":"11","storeId":"22","additionalInfo":{},"services":[]},{"sku":"33","storeId":"44","additionalInfo":{},"services":[]}],"redirect":false}',
  })
  await phone.breakBackEnd({ match: 'filler', status: 500 })
  expect(await cart.fetchCartFiller('c1', products)).not.toHaveProperty('status')
})

test("a product's odd values stay inside the filler's data", () => {
  startPhone()
  // Unencoded, & would start another parameter and # would cut off the rest. One key and an empty
  // hash show that neither happened. The empty cart id gives an empty `cart`.
  const address = new CartApiClient('home').setupCartFillerEndpoint('', [{ productSku: 'a"&x=1#' }])
  const { searchParams, hash } = new URL(address)
  expect([[...searchParams.keys()], hash]).toEqual([['data'], ''])
  expect(JSON.parse(searchParams.get('data') ?? '')).toMatchObject({
    cart: {},
    products: [{ sku: 'a"&x=1#' }],
  })
})
