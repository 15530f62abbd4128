import { logException } from '../../core/crash'
import { logFailure, orElse, replyOf } from '../../core/failures'
import { formatMoney } from '../../core/formats'
import { maskCep } from '../../offers'
import { address } from '../../platform/address'
import { getFreshCredentials } from '../../wishlist'
import { exploreClient } from '../api/exploreClient'
import { getFeaturedPartnerId, getFirstSKUWithStock } from '../api/productRules'
import { fetchSavedIds } from '../api/savedProducts'
import { fetchCells } from '../feed/productCells'
import { LastViewedProducts } from '../products/lastViewed'
import {
  detailActions,
  type FreightSummary,
  type Location,
  type SavedAddress,
  type Seller,
} from '../store/detailSlice'
import type { ExploreThunk } from '../store/exploreStore'
import type { ExploreProduct, SkuRecord } from '../store/records'
import { recommendationsActions } from '../store/recommendationsSlice'
import type { ExploreSession } from '../store/sessionSlice'
import { recommendationFeedback } from '../vendor/recommendationFeedback'

const { tabOpened, tabChanged, updateCustomerZipCode, addressesArrived, addressAsked, addressArrived } =
  detailActions

/** Loads a tab's product with its seller, its delivery, and what was looked at before. */
export const fetchProduct =
  (given: ExploreProduct, location: Location): ExploreThunk<Promise<void>> =>
  async (dispatch, getState, { detailLoads }) => {
    const run = detailLoads(location).begin('product')
    run.write(tabOpened(location))
    const { session } = getState()
    const product = await reported('fetchProduct error', undefined, async () => {
      const client = exploreClient(session.configs, 'product_endpoint', run.signal)
      const query = { productIds: given.prodId, offerSortBy: 'salesPrice.asc' }
      const { data } = await client.get<ExploreProduct[]>('', query)
      return data[0]
    })
    if (!run.isCurrent()) return
    if (!product) return run.write(tabChanged({ location, isLoading: false, isQuoting: false }))
    const chosen = getFirstSKUWithStock(product)
    const sku = typeof chosen === 'string' ? skuOf(product, chosen) : chosen
    const { isFavorited, request_id } = given
    run.write(
      tabChanged({ location, product: { ...product, isFavorited, request_id }, sku, isLoading: false }),
    )
    recommendationFeedback.viewProduct({ ...product, request_id }, session.qarvUID)
    void dispatch(fetchProductFreight(location))
    void dispatch(fetchProductList())
    const sellerId = getFeaturedPartnerId(product)
    if (!sellerId) return
    const seller = await reported('fetchSellersData error', undefined, async () => {
      const client = exploreClient(session.configs, 'seller_endpoint', run.signal)
      return (await client.get<Seller>(address`/${sellerId}`)).data
    })
    run.write(tabChanged({ location, seller }))
  }

const skuOf = ({ skus }: ExploreProduct, id: string): SkuRecord =>
  skus?.find(({ value }) => value === id) ?? { value: id }

export const chooseSku =
  (sku: SkuRecord, location: Location): ExploreThunk =>
  (dispatch) => {
    dispatch(tabChanged({ location, sku }))
    void dispatch(fetchProductFreight(location))
  }

export const chooseZipCode =
  (zipCode: string, location: Location): ExploreThunk =>
  (dispatch) => {
    dispatch(updateCustomerZipCode({ location, zipCode }))
    void dispatch(fetchProductFreight(location))
  }

/** What delivery costs to the tab's postal code, or to the customer's main address. */
export const fetchProductFreight =
  (location: Location): ExploreThunk<Promise<void>> =>
  async (dispatch, getState, { detailLoads }) => {
    const run = detailLoads(location).begin('freight')
    run.write(tabChanged({ location, freight: undefined, isQuoting: true }))
    const { session, detail } = getState()
    const { product, sku } = detail.tabs[location] ?? {}
    const zipCode = detail.zipCodes[location] || (await mainZipCode(session))
    if (!run.isCurrent()) return
    if (zipCode) dispatch(updateCustomerZipCode({ location, zipCode }))
    const freight =
      sku && zipCode
        ? await quote(session, sku.value, getFeaturedPartnerId(product), zipCode, run.signal)
        : undefined
    run.write(tabChanged({ location, freight, isQuoting: false }))
  }

type Option = { id: string; price: number; eta?: { businessDays?: number } }
type Refusal = { httpStatusCode?: number; errorCode?: string; message?: string }

async function quote(
  { configs }: ExploreSession,
  sku: string,
  storeId: string,
  cep: string,
  signal: AbortSignal,
): Promise<FreightSummary | undefined> {
  try {
    const product = { quantity: 1, condition: 'NEW', sku, ...(storeId && { storeId }) }
    const client = exploreClient(configs, 'freight_endpoint', signal)
    const { data } = await client.get<{ options?: Option[] }>('', { cep, product })
    const usual = data.options?.find(({ id }) => id === 'CONVENTIONAL')
    const days = usual?.eta?.businessDays
    if (!usual || !days) return undefined
    const value = usual.price ? `R$ ${formatMoney(usual.price)}` : 'Grátis'
    return { zipCode: cep, value, time: days === 1 ? '1 dia útil' : `${days} dias úteis` }
  } catch (failure) {
    const { httpStatusCode, errorCode, message } = (replyOf(failure).data ?? {}) as Refusal
    if (httpStatusCode === 422 && message) return { errorMessage: refusalText(errorCode, message, cep) }
    logException(failure)
    logFailure('fetchProductFreight error', failure)
    return undefined
  }
}

function refusalText(errorCode: string | undefined, message: string, cep: string) {
  if (errorCode === 'OUT_OF_STOCK') return 'Produto indisponível no momento.'
  if (errorCode === 'CANT_DELIVER') return `Produto não pode ser entregue no CEP ${maskCep(cep)}.`
  return message
}

async function mainZipCode(session: ExploreSession) {
  return (await addressesOf(session)).find(({ main }) => main)?.zipCode?.replace(/\D/g, '')
}

const addressesOf = (session: ExploreSession) =>
  reported<SavedAddress[]>('fetchCustomerAddressList error', [], async () => {
    const { customerId, token } = await getFreshCredentials(session)
    if (!customerId) return []
    const client = exploreClient(session.configs, 'customer_endpoint')
    const { data } = await client.get<{ addresses?: SavedAddress[] }>(address`/${customerId}/address`, {
      token,
    })
    return data.addresses ?? []
  })

export const fetchCustomerAddressList = (): ExploreThunk<Promise<void>> => async (dispatch, getState) => {
  const { session } = getState()
  const addresses = await addressesOf(session)
  if (getState().session.customerId === session.customerId) dispatch(addressesArrived(addresses))
}

/** Looks a postal code up; tells why there is no address where the service says so. */
export const fetchAddress =
  (cep: string): ExploreThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    dispatch(addressAsked())
    try {
      const { data } = await exploreClient(getState().session.configs, 'address_endpoint').get<
        Parameters<typeof addressArrived>[0]
      >(address`/${cep}`)
      dispatch(addressArrived(data))
      return undefined
    } catch (failure) {
      dispatch(addressArrived(undefined))
      logException(failure)
      logFailure('fetchAddress error', failure)
      const reply = replyOf(failure).data as Refusal & { additionalInfo?: { value?: string }[] }
      const reason = reply?.httpStatusCode === 404 && reply.message && reply.additionalInfo?.[0]?.value
      return reason === 'CEP não encontrado' ? `CEP ${maskCep(cep)} não encontrado` : reason || undefined
    }
  }

/** The products that the customer looked at last. */
export const fetchProductList = (): ExploreThunk<Promise<void>> => async (dispatch, getState) => {
  const { session } = getState()
  dispatch(recommendationsActions.productListAsked())
  const products = await reported('fetchProductList error', undefined, async () => {
    const ids = await LastViewedProducts.read(session.customerId)
    if (!ids.length) return undefined
    const [saved, ...found] = await Promise.all([
      fetchSavedIds(session),
      ...ids.map((id) => fetchCells(session, [id])),
    ])
    const cells = found.flatMap(([cell]) => cell ?? [])
    return cells.length ? cells.map((cell) => ({ ...cell, isFavorited: saved.has(cell.prodId) })) : undefined
  })
  dispatch(recommendationsActions.productListArrived(products))
}

const reported = <Value>(label: string, fallback: Value, run: () => Promise<Value>) =>
  orElse<Value, Value>(
    label,
    (failure: unknown) => {
      logException(failure)
      return fallback
    },
    run,
  )
