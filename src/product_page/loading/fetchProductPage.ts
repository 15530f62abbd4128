import { formatSkus, groupImagesByVariations } from '../../offers'
import { readRecord } from '../../core/answers'
import { encodeHTML } from '../../core/formats'
import { FetchError } from '../requests/exchange'
import { fetchJSON } from '../requests/requests'
import { isPrime } from '../product/customer'
import { getOPN } from '../product/promotions'
import { formatPage } from '../product/formatPage'
import { formatProduct } from '../product/formatProduct'
import { readProductAndOffers } from './readProduct'
import { ask, whateverComes } from '../store/calls/ask'
import { askOnce } from '../store/calls/askOnce'
import {
  descriptionCall,
  pageCall,
  productAndOffersCall,
  type LoadedPage,
  type ProductAndOffers,
} from '../store/entities/catalogue'
import { sellerOfOpening } from '../store/choice/productChoice'
import type { PageThunk, ProductState } from '../store/productState'
import { customerLoaded } from '../store/session/customerLoaded'
import { checkVelkor } from './missingProduct'
import { getProductAndOffersApiUrl } from './productAddresses'
import { getDescriptionApiUrl } from './descriptionAddresses'

type Wanted = { readonly id: string; readonly sellerId?: string }

/** How long a product's prices are cached. */
const longestHold = 10 * 60 * 1000

/**
 * Loads a product with its offers, unless they are cached. Offers for another seller, region or subscription, and
 * outdated ones, are reloaded; the cached ones show meanwhile.
 */
export const fetchProductPage =
  ({ id, sellerId }: Wanted): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await customerLoaded(dispatch)
    const held = getState().entities.pages[`product/${id}`]
    const wanted = { id, sellerId: sellerId ?? sellerOfOpening(getState(), id) }
    const address = addressOf(getState(), wanted)
    if (held?.asked?.address === address && Date.now() - held.asked.at < longestHold) return
    if (!held) void dispatch(fetchDescription({ id }))
    const loaded = askOnce(dispatch, address, () => dispatch(loadPage(wanted, address)))
    await (held ? void whateverComes(loaded) : loaded)
  }

const loadPage =
  ({ id, sellerId }: Wanted, address: string): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { configuration } = getState()
    async function load(): Promise<LoadedPage> {
      const { product, skus, ...answer } = await dispatch(fetchProductAndOffers(id, address))
      const { buyboxField, buyboxToken, offers } = answer
      const page = formatPage({ type: 'product', product, skus, configuration, sellerId })
      const offerIds = (offers ?? []).map((offer) => offer.id)
      const asked = { address, at: Date.now() }
      return { page: { ...page, offers: offerIds, buyboxField, buyboxToken, asked }, product }
    }
    try {
      await dispatch(ask(pageCall, id, load))
    } catch (failure) {
      if (failure instanceof FetchError && failure.status === 404) await checkVelkor(id, configuration)
      throw failure
    }
  }

/** The address of a product with the offers for this customer. */
function addressOf({ choices, configuration, session }: ProductState, { id, sellerId }: Wanted) {
  const { cookies } = session
  const query = choices.get(id)?.query
  const isBusiness = configuration.subbrand === 'oempresas'
  return getProductAndOffersApiUrl({
    id,
    sellerId,
    opn: getOPN({ query }, cookies),
    configuration,
    session,
    cPrime: isPrime(session),
    consumptionType: isBusiness ? cookies.consumptionType : undefined,
    oneDayDeliveryFilter: query?.oneDayDeliveryFilter ?? 'false',
  })
}

const fetchProductAndOffers =
  (id: string, address: string): PageThunk<Promise<ProductAndOffers>> =>
  (dispatch, getState) =>
    dispatch(
      ask(productAndOffersCall, id, async () => {
        const { configuration, session } = getState()
        const answer = await fetchJSON<unknown>(address, { headers: { 'x-tid': session.xtid } })
        const body = readProductAndOffers(answer.body)
        const skus = formatSkus(body.product.skus)
        // The page looks the product up by the requested id, whatever id the answer has.
        const product = { ...body.product, id, variations: groupImagesByVariations(skus) }
        return { ...body, id, product: formatProduct(product, configuration), skus }
      }),
    )

const fetchDescription =
  ({ id }: Pick<Wanted, 'id'>): PageThunk<Promise<void>> =>
  (dispatch, getState) => {
    const url = getDescriptionApiUrl({ id, configuration: getState().configuration, format: 'json' })
    return whateverComes(
      dispatch(
        ask(descriptionCall, id, async () => {
          const { content, safe } = readRecord((await fetchJSON<unknown>(url)).body)
          return { id, content: encodeHTML(content), safe }
        }),
      ),
    )
  }
