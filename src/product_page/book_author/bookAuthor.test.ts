/*
 * Runs the real product load against a simulated back end and checks what it leaves in the store
 * for a book's authors. One test has the author switch on and follows the published block, the
 * shelf and the search request; the other has it off and expects no search.
 */
import { waitFor } from '@testing-library/react-native'
import { sampleProducts } from '../../../backends/catalogue/samples'
import { openProductStore } from '../../../testing/productPage'
import { startPhone } from '../../../testing/phone'
import { loadProduct } from '../page/loadProduct'

const id = sampleProducts.book

/**
 * The search for an author is made to answer with twelve products, ids 1297000 to 1297011, more
 * than a shelf holds. The switch is given as text, not as a boolean.
 */
async function open(authorBio: string) {
  const phone = startPhone()
  const found = Array.from({ length: 12 }, (_, place) => ({ id: 1297000 + place }))
  await phone.breakBackEnd({ match: 'extra.AUTOR', body: { products: found } })
  const page = openProductStore({ id }, { feature: { authorBio } })
  await page.dispatch(loadProduct({ id }))
  const searches = async () =>
    (await phone.requests()).filter(({ path }) => path === '/search/search').map(({ query }) => query)
  return { page, searches }
}

test('loads information about a book’s authors and their other books', async () => {
  const { page, searches } = await open('true')
  const [author = ''] =
    page.getState().product?.attributes?.[0]?.properties?.find(({ name }) => name === 'Autor(a)')?.values ??
    []
  // Works out the expected key without the code under test. NFD splits an accented letter into
  // letter and mark; a run of other characters becomes a dash if it holds a space and is dropped
  // otherwise, so "José Luís" gives "jose-luis".
  const slug = author
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z]+/g, (text) => (/\s/.test(text) ? '-' : ''))
  await waitFor(() => {
    const { entities, products, quarnel, selectedBookAuthor } = page.getState()
    expect(selectedBookAuthor).toBe(author)
    expect(entities.pages[`product/${id}`]?.tessik).toMatchObject({
      [`contenttop1.${slug}`]: { bannerTitle: author },
    })
    const shelf = quarnel[`/produto/${id}`]?.components?.[`book_author_placement.${slug}`]
    expect(shelf).toMatchObject({ title: `Todos os livros de ${author}`, rule: 'TopSellersCategory' })
    // Twelve products were offered and the shelf keeps nine.
    expect(shelf?.products).toHaveLength(9)
    expect(products['1297001']?.name).toBeTruthy()
  })
  expect(await searches()).toContainEqual(
    expect.objectContaining({
      aggregation: '{"disable": true}',
      limit: '10',
      sortBy: 'topSelling',
      source: 'quodra',
      suggestion: 'false',
    }),
  )
})

test('requests nothing about authors while the switch is off', async () => {
  const { page, searches } = await open('false')
  // Waits for the page's own entry to arrive first, since an empty list of searches read too early
  // would prove nothing.
  await waitFor(() => expect(page.getState().quarnel[`/produto/${id}`]?.immutableId).toHaveLength(2))
  expect(await searches()).toEqual([])
})
