import { readRecords, readText } from '../../core/answers'
import { address } from '../../platform/address'
import { getFreshCredentials, store } from '../../wishlist'
import type { ExploreProduct } from '../store/records'
import type { ExploreSession } from '../store/sessionSlice'
import { clientAt } from './exploreClient'
import { chosenSkuId, getSavedProductParams } from './productRules'

type Saved = { prodId?: string; properties?: { productId?: unknown } }

/** The ids of the products that the customer saved: from the service, else from the favourites' store. */
export async function fetchSavedIds(session: ExploreSession, signal?: AbortSignal) {
  const credentials = await getFreshCredentials(session)
  if (!credentials.customerId) return new Set<string>()
  const { data } = await lists(session, signal).get<{ products?: unknown }>('/wishlist/product', credentials)
  const saved: readonly Saved[] = Array.isArray(data.products)
    ? readRecords(data.products)
    : store().getState().wishlist.wishlistItems
  return new Set(saved.map(({ prodId, properties }) => readText(properties?.productId) ?? prodId))
}

/** Whether the product is saved now; a visitor has no list to save it in. */
export async function saveProduct(session: ExploreSession, product: ExploreProduct) {
  const credentials = await getFreshCredentials(session)
  if (!credentials.customerId) return false
  const body = getSavedProductParams(product)
  const { status } = await lists(session).post('/wishlist/product', body, credentials)
  return status === 200 || status === 201
}

/** Whether the product is no longer saved. */
export async function removeSavedProduct(session: ExploreSession, product: ExploreProduct) {
  const path = address`/wishlist/product/${chosenSkuId(product)}`
  const { status } = await lists(session).delete(path, await getFreshCredentials(session))
  return status === 204
}

function lists({ wishlistConfigs, configs }: ExploreSession, signal?: AbortSignal) {
  const { endpoint } = globalThis.configManager.getConfigByPath('explore/brennocApiClient')
  return clientAt(wishlistConfigs.wishlist_endpoint || endpoint, configs, signal)
}
