/*
 * Runs the services loader against simulated back ends and checks either the state it leaves in
 * the page's store or the redirect it rejects with. The constants pick a NEW offer of one sample
 * product and turn it into the query of a product line, which the cases then bend.
 */
import { sampleProducts } from '../../../backends/catalogue/samples'
import { findProduct } from '../../../backends/catalogue/products'
import { onlineOffers } from '../../../backends/catalogue/offers'
import { startPhone } from '../../../testing/phone'
import { openProductStore } from '../../../testing/productPage'
import { fetchServicesPage } from './fetchServicesPage'

const id = sampleProducts.plain
const product = findProduct(id)
const offer = product && onlineOffers(product).find(({ condition }) => condition === 'NEW')
const line = { productSku: offer?.variation.sku, sellerId: offer?.seller.id, condition: 'NEW' }

function start(query: Record<string, string | undefined>) {
  const phone = startPhone()
  const page = openProductStore({ id, query })
  // Loading is left to the caller, so that a test can break a back end after the phone starts and
  // before the first request goes out.
  return { phone, page, load: () => page.dispatch(fetchServicesPage({ id })) }
}

test('offers services with a product, with a single payment when the installment plans fail to load', async () => {
  const { phone, page, load } = start(line)
  await phone.breakBackEnd({ match: 'installment', status: 500 })
  await load()
  const { sku, services, installmentQuantity } = page.getState().offeredServices
  expect(sku).toMatchObject({ product: id, sku: line.productSku, hasKit: false })
  expect(services?.[0]?.services[0]).toMatchObject({ id: 'ROUBO_FURTO' })
  expect(installmentQuantity).toMatchObject({ quantity: 1, interestRate: 0 })
})

// The first two cases stop in `checkLine`, before any request. The third passes that check and
// fails in `loadServices`, so it ends at the cart address.
test.each([
  ['without a SKU', {}, `/produto/${id}`],
  [
    'of a store that is not named',
    { ...line, sellerId: '52931048000173' },
    `/produto/${id}?error=sellerPickupStore`,
  ],
  ['that nobody sells', { ...line, sellerId: '1' }, '/filler-v2?'],
])('redirects a product line %s', async (_case, query, place) => {
  await expect(start(query).load()).rejects.toMatchObject({
    status: 302,
    redirectLocation: expect.stringContaining(place) as string,
  })
})
