/*
 * Loads what the product page shows and keeps it in the store under the page's location.
 * fetchProduct stores the product first, then starts the delivery quote and the list of products
 * seen before, and lastly asks for the seller. Choosing a variation or a postal code stores the
 * choice and quotes again. Loads belong to named runs, so a result that a newer run has overtaken
 * can be recognised after a wait.
 */
import { fieldsOf, readNumber, readText, recordOf } from '../../core/answers'
import { address } from '../../platform/address'
import { exploreClient } from '../api/exploreClient'
import { getFeaturedPartnerId, getFirstSKUWithStock } from '../api/productRules'
import { readProducts } from '../api/readProducts'
import { reported } from '../api/reported'
import { fetchSavedIds } from '../api/savedProducts'
import { fetchCells } from '../feed/productCells'
import { LastViewedProducts } from '../products/lastViewed'
import { detailActions, type Location, type Seller } from '../store/detailSlice'
import type { ExploreThunk } from '../store/exploreStore'
import type { ExploreProduct, SkuRecord } from '../store/records'
import { recommendationsActions } from '../store/recommendationsSlice'
import { recommendationFeedback } from '../vendor/recommendationFeedback'
import { mainZipCode } from './addressActions'
import { quoteFreight } from './quoteFreight'

const { tabOpened, tabChanged, updateCustomerZipCode } = detailActions

/** Loads a tab's product with its seller, its delivery, and what was looked at before. */
export const fetchProduct =
  (given: ExploreProduct, location: Location): ExploreThunk<Promise<void>> =>
  async (dispatch, getState, { detailLoads }) => {
    // Product and freight are separate runs because this one starts a quote while it still has the
    // seller to fetch.
    const run = detailLoads(location).begin('product')
    run.write(tabOpened(location))
    const { session } = getState()
    const product = await reported('fetchProduct error', undefined, async () => {
      const client = exploreClient(session.configs, 'product_endpoint', run.signal)
      const query = { productIds: given.prodId, offerSortBy: 'salesPrice.asc' }
      const { data } = await client.get('', query)
      return readProducts(data)[0]
    })
    if (!run.isCurrent()) return
    // Both flags are cleared, so the page leaves its spinner and offers another try.
    if (!product) return run.write(tabChanged({ location, isLoading: false, isQuoting: false }))
    const chosen = getFirstSKUWithStock(product)
    // The rule gives either a record or a bare id. An id that isn't in the list becomes a record
    // with just a value, which the price cell shows as unavailable for want of stock.
    const sku = typeof chosen === 'string' ? skuOf(product, chosen) : chosen
    // These two come from the product that was given and override the loaded ones.
    const { isFavorited, request_id } = given
    run.write(
      tabChanged({ location, product: { ...product, isFavorited, request_id }, sku, isLoading: false }),
    )
    recommendationFeedback.viewProduct({ ...product, request_id }, session.qarvUID)
    // The quote reads the product and variation from the store, so it must start after the write
    // above. It isn't awaited, which lets the seller load alongside it.
    void dispatch(fetchProductFreight(location))
    void dispatch(fetchProductList())
    const sellerId = getFeaturedPartnerId(product)
    if (!sellerId) return
    const seller = await reported('fetchSellersData error', undefined, async () => {
      const client = exploreClient(session.configs, 'seller_endpoint', run.signal)
      return readSeller((await client.get(address`/${sellerId}`)).data)
    })
    run.write(tabChanged({ location, seller }))
  }

const readSeller = recordOf<Seller>({
  name: readText,
  logo: readText,
  rating: fieldsOf({ score: readNumber }),
  aboutStore: readText,
  deliveryPolicy: readText,
  returnPolicy: readText,
})

const skuOf = ({ skus }: ExploreProduct, id: string): SkuRecord =>
  skus?.find(({ value }) => value === id) ?? { value: id }

export const chooseSku =
  (sku: SkuRecord, location: Location): ExploreThunk =>
  (dispatch) => {
    // Stored before quoting, since fetchProductFreight takes the variation from the store and not
    // as an argument.
    dispatch(tabChanged({ location, sku }))
    void dispatch(fetchProductFreight(location))
  }

export const chooseZipCode =
  (zipCode: string, location: Location): ExploreThunk =>
  (dispatch) => {
    // The same order holds here: the quote looks for this code in the store first.
    dispatch(updateCustomerZipCode({ location, zipCode }))
    void dispatch(fetchProductFreight(location))
  }

/** What delivery costs to the tab's postal code, or to the customer's main address. */
export const fetchProductFreight =
  (location: Location): ExploreThunk<Promise<void>> =>
  async (dispatch, getState, { detailLoads }) => {
    const run = detailLoads(location).begin('freight')
    // The old quote is removed at once, so it can't be read as the price for the new variation or
    // postal code.
    run.write(tabChanged({ location, freight: undefined, isQuoting: true }))
    const { session, detail } = getState()
    const { product, sku } = detail.tabs[location] ?? {}
    // An empty code also falls back to the main address. The code found is stored below, so the
    // tab's next quote needs no address request.
    const zipCode = detail.zipCodes[location] || (await mainZipCode(session))
    // Another choice may have begun a newer run during the address request; this one must then
    // store neither its code nor a quote.
    if (!run.isCurrent()) return
    if (zipCode) dispatch(updateCustomerZipCode({ location, zipCode }))
    // Without a variation or a postal code nothing is requested, yet the write below still ends
    // the spinner.
    const freight =
      sku && zipCode
        ? await quoteFreight(
            session.configs,
            { sku: sku.value, storeId: getFeaturedPartnerId(product), cep: zipCode },
            run.signal,
          )
        : undefined
    run.write(tabChanged({ location, freight, isQuoting: false }))
  }

/** The products that the customer looked at last. */
export const fetchProductList = (): ExploreThunk<Promise<void>> => async (dispatch, getState) => {
  const { session } = getState()
  dispatch(recommendationsActions.productListAsked())
  const products = await reported('fetchProductList error', undefined, async () => {
    const ids = await LastViewedProducts.read(session.customerId)
    if (!ids.length) return undefined
    // Promise.all keeps the order of the ids, so the cells stay in the order in which they were
    // read. One request per id lets a product without a cell drop out: ids 7, 8 and 9 with nothing
    // for 8 leave 7 and 9.
    const [saved, ...found] = await Promise.all([
      fetchSavedIds(session),
      ...ids.map((id) => fetchCells(session, [id])),
    ])
    const cells = found.flatMap(([cell]) => cell ?? [])
    // The hearts follow the saved ids just fetched, and an empty result becomes undefined, as when
    // there are no ids.
    return cells.length ? cells.map((cell) => ({ ...cell, isFavorited: saved.has(cell.prodId) })) : undefined
  })
  // The next customer has looked at others.
  if (getState().session.customerId === session.customerId)
    dispatch(recommendationsActions.productListArrived(products))
}
