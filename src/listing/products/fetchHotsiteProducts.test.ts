/*
 * Runs shelves against a started phone whose back end can be told what to answer, and checks both
 * the products and the requests sent.
 */
import { startPhone } from '../../../testing/phone'
import { fetchHotsiteProducts } from './fetchHotsiteProducts'

test('a shelf gathers products and marks the customer’s favourites', async () => {
  const phone = startPhone({ customer: 'ana' })
  // Only one of the two products is in the wishlist, so the other must be marked false.
  await phone.breakBackEnd({ match: '/wishlist/', body: { products: [{ sku: '1291000' }] } })
  const products = await fetchHotsiteProducts({}, { categoryId: 'celulares', tag: '', limit: 2 })
  expect(products).toMatchObject([
    { prodId: '1291000', isFavorited: true, linkUrl: 'pilo://product/1291000' },
    { isFavorited: false },
  ])
  const search = (await phone.requests()).find(({ path }) => path === '/search/search')
  // The empty tag adds no filter, and the numeric limit arrives as text.
  expect(search?.query).toMatchObject({
    filter: '{"id":"category.id","value":"celulares","fixed":true}',
    offset: '0',
    source: 'vesmerhotsite',
    limit: '2',
    aggregation: '{"disable":true}',
    c_prime: 'true',
  })
})

test('a visitor’s shelf asks for no favourites', async () => {
  const phone = startPhone()
  expect(await fetchHotsiteProducts({}, { categoryId: 'celulares', limit: 1 })).toMatchObject([
    { isFavorited: false },
  ])
  expect((await phone.requests()).filter(({ path }) => path.startsWith('/wishlist'))).toEqual([])
})

// The missing criteria are thrown outside `orElse` and reach the caller; the failed search is
// caught within it and becomes an empty list.
test('a shelf without criteria rejects without a request; one whose search fails is empty', async () => {
  const phone = startPhone()
  await expect(fetchHotsiteProducts({}, {})).rejects.toThrow('sem critério')
  expect(await phone.requests()).toEqual([])
  await phone.breakBackEnd({ match: '/search/search', status: 500 })
  expect(await fetchHotsiteProducts({}, { tag: 'natal', fetchFavorites: false })).toEqual([])
})
