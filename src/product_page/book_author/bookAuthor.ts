/*
 * Loads two things for a book's authors: the blocks published about them and a shelf of books for
 * each. Both depend on the author switch and on the product already being in the store, and both
 * send their requests through ask, which is given a call, a key and a loader. A shelf holds
 * product ids, so after it arrives a second round loads the products themselves. The author's key
 * is built by the same function here and in the components that read the results.
 */
import { fieldsOf, listOf, readText } from '../../core/answers'
import { address, parametersText } from '../../platform/address'
import { readRecommended } from '../loading/readComposition'
import { fetchJSON } from '../requests/requests'
import { getAuthorName } from '../product/attributes'
import { isBooks } from '../product/categories'
import { normalizePublications } from '../publications/fetchPublication'
import { isEnabled } from '../config/isEnabled'
import { ask, whateverComes } from '../store/calls/ask'
import { bookAuthorShelfCall, recommendedProductsCall } from '../store/composition'
import { bookAuthorInfoCall } from '../store/entities/catalogue'
import { setSelectedBookAuthor } from '../store/page/selectedBookAuthor'
import type { PageThunk } from '../store/productState'
import {
  formatBookAuthorKey,
  getBookAuthorPublications,
  isAuthorBio,
  normalizeBookAuthorPublications,
  BOOK_AUTHOR_PLACEMENT,
} from './authorPublications'

/** Loads what is published about the authors of a book. */
export const fetchBookAuthorInfo =
  (productId: string): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { configuration, entities, location, session } = getState()
    if (!isEnabled(isAuthorBio(configuration))) return
    const product = entities.products[productId]
    const { segment: hasSegment, positions } = configuration.tessik
    async function load() {
      const { cookies } = session
      // Without a product or any configured positions nothing is requested, and the empty list
      // leads to the error below.
      const asked =
        product && positions.length
          ? getBookAuthorPublications({ configuration, product, location, cookies, hasSegment })
          : []
      // Thrown inside the loader, so a book without authors reaches ask as a failed call and not
      // as an empty result.
      if (!asked.length) throw new Error('sem autor')
      const found = await Promise.all(asked)
      // An author's block is passed on twice: as it was fetched, and flattened with a position
      // made of "contenttop1." and the author's slug. AuthorNames and BookAuthorDialog look it up
      // by the second form.
      return normalizePublications([...found, ...normalizeBookAuthorPublications(found)])
    }
    await whateverComes(dispatch(ask(bookAuthorInfoCall, `product/${productId}`, load)))
  }

/** Loads a shelf with the other books of each author. */
export const fetchBookAuthorProducts =
  (productId: string): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { configuration, entities } = getState()
    const names = getAuthorName(entities.products[productId])?.values ?? []
    const [first] = names
    const isBook = isBooks(configuration, entities.velkor[productId]?.result?.breadcrumb)
    // The check on first also covers an empty list of names, so the line below has an author to
    // select.
    if (!isEnabled(isAuthorBio(configuration)) || !isBook || first === undefined) return
    // The first author is selected before any shelf is requested, so the page has a current author
    // without a tap.
    dispatch(setSelectedBookAuthor(first))
    await Promise.all(names.map((name) => whateverComes(dispatch(fetchShelf(productId, name)))))
  }

/**
 * The search asks for ten products, and the list is cut to this many.
 */
const shelfSize = 9
const fetchShelf =
  (productId: string, author: string): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const type = formatBookAuthorKey(BOOK_AUTHOR_PLACEMENT, author)
    const { endpoints } = getState().configuration
    async function search() {
      const { body } = await fetchJSON<unknown>(`${endpoints.quessal}?${booksOf(author)}`)
      const products = (readFound(body).products ?? []).slice(0, shelfSize).map(({ id }) => ({ id }))
      return { type, title: `Todos os livros de ${author}`, products, rule: 'TopSellersCategory' }
    }
    // The shelves of one product share a key, so the author is given as part to tell them apart.
    const shelf = await dispatch(ask(bookAuthorShelfCall, `/produto/${productId}`, search, { part: author }))
    // Runs after the shelf's call has succeeded; if that throws, no products are requested.
    await dispatch(fetchRecProducts((shelf.products ?? []).map(({ id }) => id)))
  }

const readFound = fieldsOf<{ readonly products?: readonly { readonly id: string }[] }>({
  products: listOf<{ readonly id: string }>({ id: readText }, 'id'),
})

/** Written by hand because the search back end compares the text literally, including its spaces. */
const filterText = (id: string, value: string) =>
  `{"id": ${JSON.stringify(id)}, "value": ${JSON.stringify(value)}, "fixed": true}`
/**
 * A list of pairs, not an object, because filter occurs twice and an object would keep one of
 * them. For the author Ana the second is {"id": "extra.AUTOR", "value": "Ana", "fixed": true}.
 */
const booksOf = (author: string) =>
  parametersText([
    ['aggregation', '{"disable": true}'],
    ['filter', filterText('category.id', '309573')],
    ['filter', filterText('extra.AUTOR', author)],
    ['limit', '10'],
    ['sortBy', 'topSelling'],
    ['source', 'quodra'],
    ['suggestion', false],
  ])

/** Loads the products shown on shelves. Those that fail to load are left out. */
export const fetchRecProducts =
  (ids: readonly string[]): PageThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { quarnel } = getState().configuration.endpoints
    async function load() {
      // With allSettled one failed product doesn't reject the rest: of three ids with one failure,
      // the result has two entries, keyed by the id in each answer.
      const answers = await Promise.allSettled(
        ids.map(async (id) =>
          readRecommended((await fetchJSON<unknown>(quarnel + address`product/${id}`)).body),
        ),
      )
      return Object.fromEntries(
        answers.flatMap((one) => (one.status === 'fulfilled' ? [[one.value.id, one.value] as const] : [])),
      )
    }
    // The joined ids are the key of the call, so "12,13" and "13,12" count as different requests.
    return whateverComes(dispatch(ask(recommendedProductsCall, ids.join(), load)))
  }
