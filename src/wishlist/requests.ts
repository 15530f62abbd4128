import { listOf, readNumber, readRecord, readText, recordOf } from '../core/answers'
import { HttpClientFactory, readProductCell } from '../core/api'
import { replyOf } from '../core/failures'
import type { Session } from '../core/session'
import { AppContext } from '../core/shell'
import { inTime } from '../core/timing'
import { address } from '../platform/address'
import { getFreshCredentials, isLogged } from './credentials'
import { skuOf, type WishlistItem } from './WishlistItem'

/** The addresses of the wishlist's services, which the shell passes to the screen. */
export type WishlistConfigs = {
  /** Lists the saved products, ready to draw. */
  product_endpoint?: string
  /** Changes the list. */
  wishlist_endpoint?: string
  api_key?: string
}
type ListAnswer = { products?: unknown; _result?: unknown }

export const pageSize = 10

export async function getWishlistRequest(
  credentials: Session,
  { product_endpoint, api_key }: WishlistConfigs,
  offset: number,
  signal?: AbortSignal,
) {
  const { customerId, token, temporaryWishlistId } = credentials
  const query = {
    limit: pageSize,
    offset,
    ...(await inTime(Promise.resolve(AppContext.getQarvContext()), undefined)),
    time: Date.now(),
    ...(isLogged(credentials) ? { customerId, token } : { temporaryListId: temporaryWishlistId }),
  }
  const { products, _result } = await client(product_endpoint, api_key, signal)
    .get<ListAnswer>('', query)
    .then(({ data }) => data, emptyWhereRefused)
  return {
    products: readItems(products),
    total: readNumber(readRecord(_result).total) ?? 0,
  }
}

const readItems = listOf<WishlistItem>(
  (item) => ({
    ...readProductCell(readRecord(item)),
    sku: readSku(readRecord(item).sku),
    favoriteDiscount: readNumber(readRecord(item).favoriteDiscount),
  }),
  'prodId',
)
const readSku = recordOf<NonNullable<WishlistItem['sku']>>({ id: readText, diff: readText })

/** The service answers an empty list with the status 422. */
function emptyWhereRefused(failure: unknown): ListAnswer {
  if (replyOf(failure).status === 422) return {}
  throw failure
}

export async function removeItemFromWishlistRequest(
  credentials: Session,
  { wishlist_endpoint, api_key }: WishlistConfigs,
  item: WishlistItem,
) {
  const lists = client(wishlist_endpoint, api_key)
  if (!isLogged(credentials))
    return lists.delete(address`/temporary-list/${credentials.temporaryWishlistId}/product/${skuOf(item)}`)
  const { customerId, token } = await getFreshCredentials(credentials)
  return lists.delete(address`/wishlist/product/${skuOf(item)}`, { token, customerId })
}

/** Merges a visitor's products into the list of the customer who has logged in. */
export async function mergeTemporaryListToWishlistAPIRequest(
  credentials: Session,
  { wishlist_endpoint, api_key }: WishlistConfigs,
) {
  const { temporaryWishlistId: temporaryListId } = credentials
  const { customerId, token } = await getFreshCredentials(credentials)
  const path = address`/temporary-list/${temporaryListId}/merge-wishlist`
  return client(wishlist_endpoint, api_key).post(path, { temporaryListId }, { token, customerId })
}

const client = (endpoint = '', apiKey?: string, signal?: AbortSignal) =>
  HttpClientFactory.getClientWithBasicAuth(endpoint, apiKey, {
    timeout: 5000,
    signal,
    headers: { 'Content-Type': 'application/json' },
  })
