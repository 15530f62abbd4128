/*
 * Runs the product page against simulated back ends and checks what is shown, what was requested
 * and what reached the cart. Most tests go through openProduct, prepare the back end, and then
 * call show, because the page starts loading as soon as it is drawn. The later tests cover odd
 * answers, a change of customer and the sum of price and delivery.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { products } from '../../../backends/catalogue/products'
import { exploreSettings } from '../../../preview/shell/exploreSettings'
import { startPhone, world } from '../../../testing/phone'
import { ProductDetail } from '../entry/ProductDetail'
import { createExploreStore } from '../store/exploreStore'
import { sessionActions } from '../store/sessionSlice'
import { totalOf } from './BuyButtonBar'
import { fetchProduct } from './detailActions'

/**
 * The link to the other variations appears just for products with more than one, so the tests need
 * such a product. If the catalogue had none, the destructuring would throw here.
 */
const { id: prodId, name, variations } = products.find(({ variations }) => variations.length > 1)!

function openProduct() {
  const phone = startPhone({ customer: 'ana' })
  const configs = { ...exploreSettings(world), brand: 'pilo' }
  const session = { ...phone.shell.credentials(), configs } as { customerId: string; token: string }
  return {
    ...phone,
    session,
    // Drawing is a function so that a test can break or hold a back end before the first request
    // goes out.
    show: () => phone.draw(<ProductDetail product={{ prodId, name }} session={session} />),
    quotes: async () => (await phone.requests()).filter(({ path }) => path === '/freight/delivery'),
  }
}

test("the product is quoted for the customer's main address, and anew for another variation", async () => {
  const { show, quotes, shell } = openProduct()
  show()
  // The total shows that the first quote has come in, so the second one can be told apart from it.
  expect(await screen.findByText('Total + Frete:')).toBeTruthy()
  fireEvent.press(screen.getByText('MAIS OPÇÕES'))
  fireEvent.press((await screen.findAllByRole('radio')).at(-1)!)
  await waitFor(async () => expect(await quotes()).toHaveLength(2))
  const [first, second] = (await quotes()).map(({ query }) => JSON.parse(query.product!) as { sku: string })
  expect((await quotes())[0]?.query.cep).toBe('01310100')
  expect(second?.sku).not.toBe(first?.sku)
  const buy = await screen.findByText('Adicionar à Cesta')
  // Two presses in a row must add the product once: toMatchObject also compares the array's
  // length, so a second cart entry would fail.
  fireEvent.press(buy)
  fireEvent.press(buy)
  await waitFor(() => expect(shell.cart).toMatchObject([{ productId: prodId, sku: second?.sku }]))
})

test('a refused delivery says why and takes the buy bar away', async () => {
  const { show, breakBackEnd } = openProduct()
  const body = { httpStatusCode: 422, errorCode: 'CANT_DELIVER', message: 'Não' }
  // Must come before show, or the quote could be answered normally.
  await breakBackEnd({ match: '/freight/delivery', status: 422, body })
  show()
  expect(await screen.findByText('Produto não pode ser entregue no CEP 01310-100.')).toBeTruthy()
  expect(screen.queryByText('Adicionar à Cesta')).toBeNull()
})

test('a product that fails to load can be asked for again', async () => {
  const { show, breakBackEnd } = openProduct()
  // Just the first request fails, so that the retry finds a working back end.
  await breakBackEnd({ match: '/explore/product', status: 503, times: 1 })
  show()
  expect(await screen.findByText('Falha ao carregar produto')).toBeTruthy()
  fireEvent.press(screen.getByText(/tentar novamente/i))
  expect(await screen.findByText('MAIS OPÇÕES')).toBeTruthy()
})

test('a product and its seller show, whatever kind of value their back ends give', async () => {
  const { show, breakBackEnd, quotes } = openProduct()
  // Numbers for ids, a boolean for stock, an object for an image and a null entry: the readers
  // have to turn these into what the screens expect.
  const skus = variations.map(({ sku }) => ({
    value: Number(sku),
    name: `Cor ${sku}`,
    stock: true,
    image: {},
  }))
  const odd = { images: {}, price: 9, partnerId: 33, breadcrumbs: 'x', marketplace: { partners: {} } }
  const product = { ...odd, prodId, name, productSku: skus[0], skus: [...skus, null] }
  await breakBackEnd({ match: '/explore/product', body: [product] })
  await breakBackEnd({ match: '/explore/seller', body: { name: 2001, aboutStore: 1999, rating: 5 } })
  await breakBackEnd({ match: '/address', body: { addresses: [{ id: 1, zipCode: 13280000, main: true }] } })
  show()
  expect(await screen.findByText('Total + Frete:')).toBeTruthy()
  // The quotation marks matter: they show that the numeric id went out as a JSON string.
  expect((await quotes())[0]?.query).toMatchObject({
    cep: '13280000',
    product: expect.stringContaining(`"${variations[0]!.sku}"`),
  })
  // The seller's row comes after the description's, hence the last match.
  fireEvent.press(screen.getAllByText('SAIBA MAIS').at(-1)!)
  expect(await screen.findByText('1999')).toBeTruthy()
})

test('a login while a product shows loads it for that customer', async () => {
  const { show, shell, requests } = openProduct()
  show()
  expect(await screen.findByText('Total + Frete:')).toBeTruthy()
  act(() => shell.login('bruno'))
  expect(await screen.findByText('MAIS OPÇÕES')).toBeTruthy()
  // One load for each customer: the login mounts the page again instead of keeping the first one's
  // product.
  expect((await requests()).filter(({ path }) => path === '/explore/product')).toHaveLength(2)
})

test("the next customer's products don't go to an address that was still asked for", async () => {
  const { session, holdBackEnd, requests, settled, shell } = openProduct()
  const store = createExploreStore()
  store.dispatch(sessionActions.sessionChanged(session))
  // Holds the address answer back until answer is called, so that the login falls between the
  // request and its reply.
  const answer = holdBackEnd('/address')
  void store.dispatch(fetchProduct({ prodId, name }, 'Tab1'))
  // Logging in before this request is out would not exercise the case.
  await waitFor(async () =>
    expect((await requests()).map(({ path }) => path)).toContainEqual(expect.stringMatching(/address$/)),
  )
  shell.login('bruno')
  answer()
  await settled()
  // The late address must not be kept as the tab's postal code.
  expect(store.getState().detail.zipCodes).toEqual({})
})

// 1.299,90 plus 15,50 is 1.315,40, while free delivery leaves the price as it is.
test.each([
  ['R$ 15,50', 'R$ 1.315,40'],
  ['Grátis', 'R$ 1.299,90'],
])('delivery for %s makes %s of R$ 1.299,90', (value, total) => {
  expect(totalOf('R$ 1.299,90', { zipCode: '', time: '', value })).toBe(total)
})
