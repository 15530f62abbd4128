import { sampleProducts } from '../../../backends/catalogue/samples'
import { openProductStore } from '../../../testing/productPage'
import { startPhone } from '../../../testing/phone'
import { fetchProductPage } from '../loading/fetchProductPage'
import { fetchTessik } from './fetchTessik'

test('what editors publish for the dialogs is added to the page, without what fails to load', async () => {
  const { breakBackEnd } = startPhone()
  const id = sampleProducts.plain
  const page = openProductStore({ id })
  await page.dispatch(fetchProductPage({ id }))
  const [world, store] = ['modal-mundo', 'modal-pegue-na-loja'].map((position) => ({ position }))
  await breakBackEnd({ match: '/modal-mundo/', body: world })
  await breakBackEnd({ match: '/modal-pegue-na-loja/', body: store })
  await breakBackEnd({ match: '/modal-ivu/', status: 500 })
  await page.dispatch(fetchTessik())
  expect(page.getState().entities.pages[`product/${id}`]?.tessik).toEqual({
    'modal-mundo': world,
    'modal-pegue-na-loja': store,
  })
})
