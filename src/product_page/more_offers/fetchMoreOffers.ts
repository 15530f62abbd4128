/*
 * Loads a product's offers, and the page that narrows them to one SKU. Both thunks give ask a
 * call, a key and a load function. The page load runs two chains side by side: the product
 * followed by its SKUs, and fetchOffers, which is a call of its own.
 */
import { formatSkus, groupImagesByVariations } from '../../offers'
import { fetchJSON } from '../requests/requests'
import { isPrime } from '../product/customer'
import { getOPN } from '../product/promotions'
import { formatPage } from '../product/formatPage'
import { formatProduct } from '../product/formatProduct'
import { readOffers, readProduct, readSkus } from '../loading/readProduct'
import { getProductApiUrl, getSkusApiUrl } from '../loading/productAddresses'
import { ask } from '../store/calls/ask'
import { offersCall, pageCall, type OffersAnswer } from '../store/entities/catalogue'
import type { PageThunk, ProductState } from '../store/productState'
import { getOffersApiUrl } from './offersAddress'

type Wanted = {
  readonly id: string
  readonly sellerId?: string
  readonly condition?: string
  readonly onlyBuyBoxInstallments?: boolean
}

/** Reloads a product's offers. */
export const fetchOffers =
  ({ id, ...wanted }: Wanted): PageThunk<Promise<OffersAnswer>> =>
  (dispatch, getState) => {
    const { configuration, location, session } = getState()
    const { cookies, xtid } = session
    // The caller's wishes are spread first, so the values taken from the state win if a key is
    // ever in both.
    const url = getOffersApiUrl({
      ...wanted,
      id,
      configuration,
      session,
      opn: getOPN(location, cookies),
      region: cookies.qarvRegion,
      cPrime: isPrime(session),
      consumptionType: cookies.consumptionType,
      cFinance: cookies.c_finance,
    })
    const headers = { 'x-tid': xtid }
    const load = async () => readOffers((await fetchJSON<unknown>(url, { headers })).body)
    // The key is the product's id alone, so requests for different sellers or conditions share it.
    return dispatch(ask(offersCall, id, load))
  }

/** Loads the page with all offers of one SKU. */
export const fetchMoreOffersPage =
  ({ id, sku, sellerId }: Pick<Wanted, 'id' | 'sellerId'> & { sku: string }): PageThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { configuration } = getState()
    async function load() {
      // If either chain rejects, the whole page load rejects.
      const [{ product, skus }, { offers }] = await Promise.all([
        fetchProductWithSkus(getState(), id),
        dispatch(fetchOffers({ id, sellerId, onlyBuyBoxInstallments: true })),
      ])
      // The answer can hold offers of the product's other SKUs. An offer without a SKU link is
      // dropped too, and a missing list gives a page with no offers.
      const ofSku = (offers ?? []).filter(({ _links }) => _links?.sku?.id === sku)
      const page = formatPage({ type: 'other_offers', product, configuration, sellerId })
      // skus and offers come after the spread so that they replace whatever formatPage set. The
      // page holds offer ids, not the offers.
      return { page: { ...page, skus: [sku], offers: ofSku.map((offer) => offer.id) }, product, skus }
    }
    // The SKU is not part of the key, so pages for two SKUs of one product share an entry.
    return dispatch(ask(pageCall, `other_offers/${id}`, load))
  }

async function fetchProductWithSkus({ configuration, session }: ProductState, id: string) {
  const headers = { 'x-tid': session.xtid }
  const asked = { configuration, cPrime: isPrime(session) }
  const found = await fetchJSON<unknown>(getProductApiUrl({ id, ...asked }), { headers })
  const body = readProduct(found.body)
  // The SKU request needs these ids, which is why it waits for the product. Without SKUs the list
  // is empty and the request is still made.
  const ids = (body.skus ?? []).map((sku) => sku.id)
  const answer = await fetchJSON<unknown>(getSkusApiUrl({ ids, ...asked }), { headers })
  const skus = formatSkus(readSkus(answer.body).skus)
  return {
    product: formatProduct({ ...body, variations: groupImagesByVariations(skus) }, configuration),
    skus,
  }
}
