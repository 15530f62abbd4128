import { findProduct } from '../../../backends/catalogue/products'
import { sampleProducts } from '../../../backends/catalogue/samples'
import { startPhone, world } from '../../../testing/phone'
import { openProductStore } from '../../../testing/productPage'
import type { PageThunk } from '../store/productState'
import { setCookie } from '../store/session/cookies'
import { deleteCartLine, fetchCart, updateCartLine } from '../cart/cartLines'
import { fetchLumvar } from '../shelves/fetchLumvar'
import { fetchOffer } from '../more_offers/fetchOffer'
import { fetchVelkor } from '../loading/fetchVelkor'
import { keepCustomer } from './keepCustomer'
import { fetchLastOrder } from './lastOrder'
import { fetchNotifyMe, postCr } from './mailForms'
import {
  addToWishlist,
  checkFavorite,
  createWishlist,
  deleteWishlist,
  fetchWishlist,
  removeFromWishlist,
  updateWishlist,
} from './wishlists'

const id = sampleProducts.plain

async function start() {
  const phone = startPhone({ customer: 'ana' })
  const page = openProductStore({ id })
  await page.dispatch(keepCustomer())
  await page.dispatch(setCookie('cart.id', 'c/1'))
  const line = JSON.stringify({ sku: findProduct(id)?.variations[0]?.sku })
  await fetch(`${world}/cart/cart/c%2F1/line`, { method: 'POST', body: line })
  return { phone, page, last: async () => (await phone.requests()).at(-1) }
}

const notice = { sku: '1', name: 'Ana & Cia', email: 'ana+1@correio.example' }
type Case = [name: string, thunk: PageThunk<Promise<boolean>>, method: string, path: string, asked?: object]
test.each<Case>([
  ['cart', fetchCart(), 'GET', '/cart/cart/c%2F1/'],
  [
    'line’s quantity',
    updateCartLine('l1', 2),
    'POST',
    '/cart/cart/c%2F1/line/l1/',
    { body: { quantity: 2 } },
  ],
  ['line’s removal', deleteCartLine('l/1'), 'DELETE', '/cart/cart/c%2F1/line/l%2F1/'],
  [
    'notice',
    fetchNotifyMe(notice),
    'GET',
    '/offers/notify-me',
    { query: { n: notice.name, mail: notice.email } },
  ],
  [
    'new list',
    createWishlist('Casa'),
    'POST',
    '/wishlist/wishlist/',
    { body: { name: 'Casa', public: false } },
  ],
  ['list’s name', updateWishlist('Lar', true, 'principal'), 'POST', '/wishlist/wishlist/principal/'],
  ['list’s deletion', deleteWishlist('lista-1'), 'DELETE', '/wishlist/wishlist/lista-1/'],
  ['favourite', addToWishlist('7'), 'POST', '/wishlist/wishlist/product/7/', { body: { sku: '7' } }],
  ['former favourite', removeFromWishlist('7', 'a'), 'DELETE', '/wishlist/wishlist/a/product/7/'],
])('sends the request for the %s', async (_name, thunk, method, path, asked = {}) => {
  const { page, last } = await start()
  expect(await page.dispatch(thunk)).toBe(true)
  expect(await last()).toMatchObject({ method, path, ...asked })
})

test.each([
  [[], '/favoritos', 'main'],
  [['a b'], '/favoritos/a%20b', undefined],
  [['', 'casamento'], '/casamento/', 'casamento'],
  [['a', 'casamento'], '/casamento/a', undefined],
])('the address of the list for %j', async (given, path, listType) => {
  const { phone, page, last } = await start()
  await phone.breakBackEnd({ match: 'defer/listas', body: { products: [1] } })
  await page.dispatch(fetchWishlist(...given))
  expect(page.getState().wishlist).toMatchObject({ isLoading: false, products: [1] })
  const { path: asked, query } = (await last()) ?? {}
  expect(asked).toBe(`/composition/defer/listas${path}`)
  expect(query?.listType).toBe(listType)
  expect(query).toMatchObject({ customerToken: 'segredo-da-ana', deviceType: 'app' })
})

test('a product is a favourite once it is saved', async () => {
  const { page } = await start()
  const isFavorite = async () => {
    await page.dispatch(checkFavorite({ skuId: '7' }))
    return page.getState().wishlist.isFavorite
  }
  expect(await isFavorite()).toBe(false)
  await page.dispatch(addToWishlist('7'))
  expect(await isFavorite()).toBe(true)
})

test('a rejected cart change reports its line', async () => {
  const { page } = await start()
  expect(await page.dispatch(updateCartLine('l1', 99))).toBe(false)
  expect(page.getState().session.cart).toMatchObject({ isLoading: false, error: { lineId: 'l1' } })
})

test('an offer is stored by its id, and a failed request rejects', async () => {
  const { phone, page } = await start()
  await phone.breakBackEnd({ match: 'offer/o1', body: { id: 'o1', salesPrice: 5 } })
  await page.dispatch(fetchOffer('o1'))
  expect(page.getState().offers.o1).toMatchObject({ isLoading: false, result: { salesPrice: 5 } })
  await expect(page.dispatch(fetchOffer('nenhuma'))).rejects.toMatchObject({ status: 404 })
})

test('suggests what others search for in the category', async () => {
  const { page } = await start()
  expect(await page.dispatch(fetchLumvar(id))).toBe(false)
  await page.dispatch(fetchVelkor(id))
  expect(await page.dispatch(fetchLumvar(id))).toBe(true)
  const [found] = Object.values(page.getState().entities.suggestions)
  expect(found?.result?.[0]).toMatchObject({ href: expect.stringContaining('/busca/') as string })
})

test.each([
  [[], { haveOrder: false }],
  [
    [{ deliveries: [{ orderDate: '24/12/2026', deliveredDate: 'logo', eventName: 'Pago' }] }],
    { haveOrder: true, orderDate: '24/12', deliveredDate: '', statusPayment: 'Pago' },
  ],
])('summarises the last order of %j', async (body, summary) => {
  const { phone, page } = await start()
  await phone.breakBackEnd({ match: 'last-order', body })
  await page.dispatch(fetchLastOrder('1', 't'))
  expect(page.getState().session.lastOrder).toMatchObject(summary)
})

test('a newsletter signup without an e-mail address fails before any request', async () => {
  const { phone, page } = await start()
  const before = (await phone.requests()).length
  const given = { o: 1, opt: 'in', send_email: false, event_name: 'CR', event_id: 2, m: 1 }
  page.dispatch(postCr('http://back.ends/worlds/test/offers/notify-me', given))
  await new Promise(setImmediate)
  expect(page.getState().cr).toMatchObject({ sent: true, error: { error: 'Required parameters "mail"' } })
  expect(await phone.requests()).toHaveLength(before)
})

test('a logout clears the postal code before it ends the subscription', async () => {
  const { phone, page } = await start()
  await page.dispatch(setCookie('persistentCep', '01310100'))
  phone.shell.logout()
  const places: unknown[] = []
  page.subscribe(() => {
    const { c_prime, persistentCep } = page.getState().session.cookies
    if (c_prime === 'false') places.push(persistentCep)
  })
  await page.dispatch(keepCustomer())
  expect(new Set(places)).toEqual(new Set([undefined]))
})
