/*
 * Drives the wishlist service against a simulated phone, checking what callers get and which
 * requests leave. `start` gives a test its own phone and service, while one spy listens to
 * 'refreshWishlist' throughout and is cleared before each test. Lists are changed first and then
 * read back, so the simulated back end has to keep its state within a test.
 */
import { startPhone, type PhoneOptions } from '../../../testing/phone'
import { appEvents } from '../events'
import { BrennocService } from './wishlist'

const credentials = { customerId: '7001', token: 'segredo-da-ana' }
/**
 * Stock and price are texts here, as product cells carry them; the request must hold true and
 * 1299.9 instead.
 */
const tv = {
  productSku: '123',
  prodId: '9',
  name: 'TV',
  image: 'x.jpg',
  stock: 'true',
  price: 'R$ 1.299,90',
  rating: 4,
}

/**
 * Signs a customer in by default; passing `{}` starts the phone as a visitor.
 */
function start(options: PhoneOptions = { customer: 'ana' }) {
  const phone = startPhone(options)
  return { phone, service: new BrennocService('wishlist') }
}

const refreshed = jest.fn()
let listening: { remove: () => void }
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation()
  // `mockClear` returns the spy itself, so this one call both resets its count and registers it.
  listening = appEvents.addListener('refreshWishlist', refreshed.mockClear())
})
// Without the removal, listeners would pile up on the shared `appEvents` and later counts would be
// too high.
afterEach(() => {
  listening.remove()
  jest.restoreAllMocks()
})

test('a saved product joins the default list, and the screens that show it hear of that', async () => {
  const { phone, service } = start()
  expect(await service.addProductToDefaultWishList(tv)).toBe(true)
  expect(refreshed).toHaveBeenCalledWith(credentials)
  // An array in `toMatchObject` must match in length too, so this also proves that a single
  // request left.
  expect(await phone.requests()).toMatchObject([
    {
      method: 'POST',
      path: '/wishlist/wishlist/product',
      query: credentials,
      body: {
        sku: '123',
        properties: { productId: '9', name: 'TV', image: 'x.jpg', stock: true, price: 1299.9 },
      },
    },
  ])
  expect((await service.getDefaultWishlistProductSkus())[0]).toBe('123')

  // The false turns the announcement off, which is why the count below still stands at 1 from the
  // adding.
  expect(await service.removeProductFromDefaultWishList('123', false)).toBe(true)
  expect(await service.getDefaultWishlistProductSkus()).not.toContain('123')
  expect(refreshed).toHaveBeenCalledTimes(1)
})

// Success is a fixed set of statuses for each operation, not the whole 2xx range: adding takes 201
// but not 202, and removing refuses even 200.
test.each([
  ['add', 201, true],
  ['add', 202, false],
  ['add', 500, false],
  ['remove', 200, false],
] as const)('to %s a product answered %i is %s', async (change, status, done) => {
  const { phone, service } = start()
  await phone.breakBackEnd({ match: '/wishlist/product', status })
  const answer =
    change === 'add'
      ? service.addProductToDefaultWishList(tv)
      : service.removeProductFromDefaultWishList('123')
  expect(await answer).toBe(done)
  expect(refreshed).toHaveBeenCalledTimes(done ? 1 : 0)
})

test('a saved product counts as saved, even if the session can’t be read afterwards', async () => {
  const { phone, service } = start()
  // The session is read twice in one adding: first for the request's query, then for the event.
  // The first reading succeeds and the second fails, so the product is saved but nobody is told.
  const shell = phone.shell.modules.ShellEventManager as { getCredentials: () => Promise<object> }
  const told = jest.spyOn(shell, 'getCredentials').mockResolvedValueOnce(credentials)
  told.mockRejectedValueOnce(new Error('sem sessão'))
  expect(await service.addProductToDefaultWishList(tv)).toBe(true)
  expect(refreshed).not.toHaveBeenCalled()
})

test('a visitor has no lists; without any session nothing is sent', async () => {
  const { phone, service } = start({})
  expect(await service.getWishlists()).toEqual({})
  expect(await service.getWishlistInfoById('principal')).toEqual([])
  // A visitor's requests still leave, with both credentials as empty texts.
  expect((await phone.requests())[0]?.query).toMatchObject({ customerId: '', token: '' })

  // With no session to read, the client fails before it sends; the count stays at the 2 requests
  // made above.
  phone.shell.lose('ShellEventManager.getCredentials')
  expect(await service.getDefaultWishlistProductSkus()).toEqual([])
  expect(await phone.requests()).toHaveLength(2)
})

test('further lists are made, filled, shared and deleted', async () => {
  const { phone, service } = start()
  const { listId = '' } = await service.createNewWishlist({ name: 'Casa nova' })
  // The service hands out the location as it came, a path, while its other methods want the bare
  // id.
  const id = listId.replace('/wishlist/', '')
  expect(await service.getWishlistInfoById(id)).toMatchObject({ name: 'Casa nova', isMainList: false })
  expect(await service.getProductsFromWishlist(id)).toEqual({ products: [], numberOfProducts: 0 })
  // Without an id the default list is read, which is why the new, empty list doesn't matter here.
  expect(await service.getProductsFromWishlist()).toMatchObject({ numberOfProducts: 7 })
  expect(await service.updateWishlistInfoById(id, { name: 'Casa' })).toBe(true)
  expect(await service.addCollaboratorToList(id, { email: 'b@c.example' })).toBe(true)
  expect(await service.removeCollaboratorFromList(id, '1')).toBe(true)
  // The slash in this sku must reach the back end as %2F, or it would split the path into one
  // segment more; the last expectation checks that.
  expect(await service.deleteProductFromWishlist(id, '5/6')).toBe(true)
  expect(await service.deleteWishlistById(id)).toBe(true)
  expect(await service.getWishlists()).toMatchObject({ numberOfLists: 1 })

  const paths = (await phone.requests()).map(({ method, path }) => `${method} ${path}`)
  expect(paths).toContain(`GET /wishlist/wishlist/${id}/product/`)
  expect(paths).toContain('GET /wishlist/wishlist/product/')
  expect(paths).toContain(`DELETE /wishlist/wishlist/${id}/product/5%2F6/`)
})

test('a visitor’s list joins those of the customer', async () => {
  const { service } = start()
  // A temporary list's id also comes as a path, with a prefix of its own.
  const id = (await service.createTemporaryList()).replace('/temporary-list/', '')
  expect(await service.addProductToTemporaryList(id, { sku: '123' })).toBe(true)
  expect(await service.addProductToTemporaryList(id, { sku: '456' })).toBe(true)
  expect(await service.removeProductFromTemporaryList(id, '456')).toBe(true)
  expect(await service.getProductFromTemporaryList(id)).toMatchObject({ products: [{ sku: '123' }] })
  expect(await service.mergeTemporaryList(id)).toBe(true)
  expect(await service.getDefaultWishlistProductSkus()).toContain('123')
})

test('answers that lack their fields give empty ones', async () => {
  const { phone, service } = start()
  // This matches the addresses of both kinds of list, so all three calls below get an empty body.
  await phone.breakBackEnd({ match: 'list', body: {} })
  expect(await service.getWishlists()).toEqual({ wishlists: [], numberOfLists: [] })
  expect(await service.createTemporaryList()).toBe('')
  expect(await service.getDefaultWishlistProductSkus()).toEqual([])
})

test('the ids of saved variations are texts like those of products, whatever kind of value comes', async () => {
  const { phone, service } = start()
  // The number 123 becomes '123', '0456' keeps its leading zero, and the entries without a sku are
  // dropped.
  await phone.breakBackEnd({ match: 'list', body: { products: [{ sku: 123 }, { sku: '0456' }, {}, null] } })
  expect(await service.getDefaultWishlistProductSkus()).toEqual(['123', '0456'])
})
