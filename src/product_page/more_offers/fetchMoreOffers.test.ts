/*
 * Runs the page thunk against sample data and checks the page entity it leaves in the store.
 */
import { findProduct } from '../../../backends/catalogue/products'
import { sampleProducts } from '../../../backends/catalogue/samples'
import { openProductStore } from '../../../testing/productPage'
import { startPhone } from '../../../testing/phone'
import { fetchMoreOffersPage } from './fetchMoreOffers'

test('the page with other offers has only those of the chosen SKU', async () => {
  startPhone()
  const id = sampleProducts.severalSellers
  const page = openProductStore({ id })
  const sku = findProduct(id)?.variations[0]?.sku ?? ''
  await page.dispatch(fetchMoreOffersPage({ id, sku }))
  // Arrays are compared whole and in order, so one offer of another SKU would fail this.
  expect(page.getState().entities.pages[`other_offers/${id}`]).toMatchObject({
    skus: [sku],
    offers: [`${sku}-4182-N`, `${sku}-2233-N`],
  })
})
