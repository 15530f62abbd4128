import { formatSkus, groupImagesByVariations } from '../../../offers'
import { FetchError } from '../../core/http/exchange'
import { fetchJSON } from '../../core/http/requests'
import { checkVelkor } from '../../core/links/missingProduct'
import { isPrime } from '../../core/prices/customer'
import { getOPN } from '../../core/prices/promotions'
import { formatPage } from '../../core/product/formatPage'
import { formatProduct, type ProductAnswer } from '../../core/product/formatProduct'
import { getProductAndOffersApiUrl } from '../../core/product/productAddresses'
import { getDescriptionApiUrl } from '../../core/text/descriptionAddresses'
import { encodeHTML } from '../../core/text/html'
import { ask, whateverComes } from '../calls/ask'
import {
  descriptionCall,
  pageCall,
  productAndOffersCall,
  type LoadedPage,
  type OffersAnswer,
  type ProductAndOffers,
} from '../entities/catalogue'
import type { PageThunk } from '../productStore'

type Wanted = { readonly id: string; readonly sellerId?: string }

/** Loads a product with its offers, unless the store holds it; its description comes when it comes. */
export const fetchProductPage =
  ({ id, sellerId }: Wanted): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { configuration, entities } = getState()
    if (entities.pages[`product/${id}`]) return
    void dispatch(fetchDescription({ id }))
    async function load(): Promise<LoadedPage> {
      const { product, skus, ...answer } = await dispatch(fetchProductAndOffers({ id, sellerId }))
      const { buyboxField, buyboxToken, offers } = answer
      const page = formatPage({ type: 'product', product, skus, configuration, sellerId })
      const offerIds = (offers ?? []).map((offer) => offer.id)
      return { page: { ...page, offers: offerIds, buyboxField, buyboxToken }, product }
    }
    try {
      await dispatch(ask(pageCall, id, load))
    } catch (failure) {
      if (failure instanceof FetchError && failure.status === 404) await checkVelkor(id, configuration)
      throw failure
    }
  }

type Answer = OffersAnswer &
  Pick<ProductAndOffers, 'buyboxField' | 'buyboxToken'> & { readonly product: ProductAnswer }

const fetchProductAndOffers =
  ({ id, sellerId }: Wanted): PageThunk<Promise<ProductAndOffers>> =>
  (dispatch, getState) => {
    const { choices, configuration, session } = getState()
    const { cookies } = session
    const query = choices.get(id)?.query
    const isBusiness = configuration.subbrand === 'oempresas'
    const url = getProductAndOffersApiUrl(
      id,
      sellerId,
      undefined,
      getOPN({ query }, cookies),
      configuration,
      undefined,
      cookies.qarvRegion,
      isPrime(session),
      isBusiness ? cookies.consumptionType : undefined,
      cookies.c_finance,
      session,
      cookies.c_mesoRegion,
      cookies.c_macroRegion,
      cookies.c_trenmoRegion,
      query?.oneDayDeliveryFilter ?? 'false',
    )
    return dispatch(
      ask(productAndOffersCall, id, async () => {
        const { body } = await fetchJSON<Answer>(url, { headers: { 'x-tid': session.xtid } })
        const skus = formatSkus(body.product.skus)
        const variations = groupImagesByVariations(skus)
        return { ...body, product: formatProduct({ ...body.product, variations }, configuration), skus }
      }),
    )
  }

const fetchDescription =
  ({ id }: Pick<Wanted, 'id'>): PageThunk<Promise<void>> =>
  (dispatch, getState) => {
    const url = getDescriptionApiUrl({ id, configuration: getState().configuration, format: 'json' })
    return whateverComes(
      dispatch(
        ask(descriptionCall, id, async () => {
          const { body } = await fetchJSON<{ content?: unknown; safe?: unknown }>(url)
          return { id, content: encodeHTML(body.content), safe: body.safe }
        }),
      ),
    )
  }
