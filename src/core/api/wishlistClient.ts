/*
 * Builds the requests for wishlists and sends them through one `backEnd` instance with its
 * `basic()` access. Calls on a customer's lists read the credentials afresh and put them in the
 * query, so a session that can't be read rejects before anything is sent. Temporary lists are
 * reached by their id alone, until merging ties one to a customer. Nothing is caught here: callers
 * receive the raw response or the rejection.
 */
import { address } from '../../platform/address'
import { formatProductPriceNumber } from '../formats'
import { credentials } from './credentials'
import { backEnd } from './http/backEnd'
import type { ProductCellRecord } from './productCell'

type Page = { limit?: number; offset?: number }
/**
 * Both levels are optional, so readers must reach for the total with `?.`.
 */
type Total = { _result?: { total?: number } }
type Lists = Total & { wishlists?: Wishlist[] }
export type WishlistProducts = Total & { products?: WishlistProduct[] }
type Wishlist = { id?: string; name?: string; [field: string]: unknown }
type WishlistInfo = { collaborators?: unknown[]; name?: string; public?: boolean; main?: boolean }
type WishlistProduct = { sku: string; properties?: Record<string, unknown> }

/** The back end of saved products: a default list, further ones that can be shared, and lists of visitors. */
export class BrennocApiClient {
  private readonly lists

  constructor(path: string) {
    // The path extends the caller's, so it names the screen and service that the requests come
    // from.
    this.lists = backEnd(`${path}/brennocApiClient`)
  }

  async getAllUserWishlist(page: Page) {
    // The credentials are spread last, so they would win over a page field of the same name.
    return this.lists.basic().get<Lists>('/wishlist/', { ...page, ...(await credentials()) })
  }

  async createNewWishlist(body: unknown) {
    return this.lists.basic().post<{ invalidEmails?: string[] }>('/wishlist/', body, await credentials())
  }

  async getSharedListsWithMe(page: Page) {
    return this.lists.basic().get<Lists>('/wishlist/shared/', { ...page, ...(await credentials()) })
  }

  async getWishlistInfoById(listId: string) {
    // The `address` tag encodes the values put into it, so an id with a slash stays one path
    // segment.
    return this.lists.basic().get<WishlistInfo>(address`/wishlist/${listId}/`, await credentials())
  }

  async updateWishlistInfoById(listId: string, body: unknown) {
    // An update is also a POST; the id in the path sets it apart from creating a list.
    return this.lists.basic().post(address`/wishlist/${listId}/`, body, await credentials())
  }

  async deleteWishlistById(listId: string) {
    return this.lists.basic().delete(address`/wishlist/${listId}/`, await credentials())
  }

  async addCollaboratorToList(listId: string, body: unknown) {
    return this.lists.basic().post(address`/wishlist/${listId}/collaborator/`, body, await credentials())
  }

  async removeCollaboratorFromList(listId: string, collaboratorId: string) {
    const path = address`/wishlist/${listId}/collaborator/${collaboratorId}/`
    return this.lists.basic().delete(path, await credentials())
  }

  /**
   * `listId` is split off because it belongs in the path; only the page and the credentials go
   * into the query. Without an id the path is '/wishlist/product/'.
   */
  async getProductsFromList({ listId, ...page }: Page & { listId?: string | null }) {
    const query = { ...page, ...(await credentials()) }
    return this.lists.basic().get<WishlistProducts>(`${pathOf(listId)}/product/`, query)
  }

  /**
   * Maps a product cell to the body the back end expects. Only the exact text 'true' counts as in
   * stock, and the price becomes a number: 'R$ 1.299,90' is sent as 1299.9.
   */
  setupDataToAddProduct(product: ProductCellRecord) {
    const { productSku, prodId, name, image, stock } = product
    const price = formatProductPriceNumber(product)
    return { sku: productSku, properties: { productId: prodId, name, image, stock: stock === 'true', price } }
  }

  async addProductToDefaultWishList(product: ProductCellRecord) {
    const body = this.setupDataToAddProduct(product)
    // The default list's path ends without a slash here, whereas the paths built with `pathOf` end
    // with one.
    return this.lists.basic().post('/wishlist/product', body, await credentials())
  }

  async removeProductFromDefaultWishList(sku: string) {
    return this.lists.basic().delete(address`/wishlist/product/${sku}`, await credentials())
  }

  async addProductToList({ listId }: { listId?: string | null }, product: ProductCellRecord) {
    // `pathOf` already returns an encoded path, so it is joined with `+`; placed inside the
    // `address` template, its slashes would be encoded again.
    const path = pathOf(listId) + address`/product/${product.productSku}/`
    return this.lists.basic().post(path, this.setupDataToAddProduct(product), await credentials())
  }

  async removeProductFromList({ listId }: { listId?: string | null }, sku: string) {
    // For the sku '5/6' in list 7 the path is '/wishlist/7/product/5%2F6/'.
    return this.lists.basic().delete(pathOf(listId) + address`/product/${sku}/`, await credentials())
  }

  /**
   * Takes no credentials, so a visitor can create a list before signing in.
   */
  createTemporaryList(body: unknown) {
    return this.lists.basic().post('/temporary-list/', body)
  }

  getProductsFromTemporaryList(listId: string) {
    return this.lists.basic().get<WishlistProducts>(address`/temporary-list/${listId}/product`)
  }

  addProductsToTemporaryList(listId: string, body: unknown) {
    return this.lists.basic().post(address`/temporary-list/${listId}/product`, body)
  }

  removeProductsFromTemporaryList(listId: string, sku: string) {
    return this.lists.basic().delete(address`/temporary-list/${listId}/product/${sku}`)
  }

  /**
   * The one temporary list call that sends credentials, because the back end must know whose
   * wishlist receives the products.
   */
  async mergeTemporaryWithWishlist(listId: string, body: unknown) {
    return this.lists
      .basic()
      .post(address`/temporary-list/${listId}/merge-wishlist`, body, await credentials())
  }
}

/** A list's path; the default list has none of its own. */
const pathOf = (listId?: string | null) => (listId ? address`/wishlist/${listId}` : '/wishlist')
