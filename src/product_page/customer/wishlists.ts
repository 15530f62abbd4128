import { address } from '../../platform/address'
import { requestCreator } from '../store/calls/requestCreator'
import type { ProductState } from '../store/productState'
import { credentialsOf } from '../store/session/credentials'
import { wishlistCalls as calls } from '../store/session/wishlist'

/** The customer's lists, without their products. */
export const fetchWishlistsAttributes = requestCreator(calls.attributes, (state) =>
  state.session.customer.logged ? { url: published(state), query: customerOf(state) } : undefined,
)

/** One list with its products: the favourites unless another list or type is named. */
export const fetchWishlist = requestCreator(calls.list, (state, listId?: string, type?: string) => {
  const kind = address`/${type || 'favoritos'}`
  const listType = listId ? undefined : type || 'main'
  return {
    url: published(state) + kind + (listId ? address`/${listId}` : type ? '/' : ''),
    query: { ...customerOf(state), listType, deviceType: state.device },
  }
})

type Properties = Readonly<Record<string, unknown>>

export const createWishlist = requestCreator(
  calls.creation,
  (state, name: string, isPublic = false, properties: Properties = {}, main = false) => ({
    ...onList(state),
    method: 'POST',
    body: { name, public: isPublic, properties, main },
  }),
)
export const deleteWishlist = requestCreator(calls.deletion, (state, listId: string) =>
  listId ? { ...onList(state, listId), key: listId, method: 'DELETE' } : undefined,
)
export const updateWishlist = requestCreator(
  calls.update,
  (state, name: string, isPublic: boolean, listId: string) =>
    listId
      ? { ...onList(state, listId), key: listId, method: 'POST', body: { name, public: isPublic } }
      : undefined,
)

/** Saves a product on a list, the default one unless another is named. */
export const addToWishlist = requestCreator(
  calls.addition,
  (state, sku: string, properties?: Properties, listId?: string) => ({
    ...onList(state, listId, address`product/${sku}/`),
    key: sku,
    method: 'POST',
    body: { sku, properties },
  }),
)
export const removeFromWishlist = requestCreator(calls.removal, (state, sku: string, listId?: string) => ({
  ...onList(state, listId, address`product/${sku}/`),
  key: sku,
  method: 'DELETE',
}))

type Saved = { readonly products?: readonly { readonly sku: string }[] }
/** Checks whether a product is on the default list. */
export const checkFavorite = requestCreator(calls.check, (state, { skuId }: { skuId: string }) => {
  const { query, ...request } = onList(state, undefined, 'product/')
  return {
    ...request,
    query: { limit: 100, offset: 0, ...query },
    key: skuId,
    read: ({ products = [] }: Saved) => ({ skuId, isFavorite: products.some(({ sku }) => sku === skuId) }),
  }
})

const published = ({ configuration }: ProductState) => `${configuration.endpoints.quarnel}defer/listas`

function customerOf(state: ProductState) {
  const { customerId, token } = credentialsOf(state)
  return { customerId, customerToken: token }
}

function onList(state: ProductState, listId?: string, path = '') {
  const { endpoints, wishlistApi } = state.configuration
  const { customerId, token } = credentialsOf(state)
  return {
    url: `${endpoints.wishlist}/${listId ? address`${listId}/` : ''}${path}`,
    query: { customerId, token },
    headers: wishlistApi.apikey ? { Authorization: `Basic ${wishlistApi.apikey}` } : undefined,
  }
}
