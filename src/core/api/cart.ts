/*
 * Reads and changes a customer's cart. The client builds the addresses and sends the requests; the
 * service turns each outcome into something a screen can handle without catching most failures.
 * What a failure becomes differs by method: null for reading, the reply or an error for lines, an
 * error for the filler, and false or a rejection for coupons.
 */
import { address } from '../../platform/address'
import { asError, isRefusal, orElse, replyOf, type Missing } from '../failures'
import { cartFillerAddress, type FillerProduct } from './cartFiller'
import { backEnd } from './http/backEnd'
import { HttpClientFactory } from './http/HttpClientFactory'

export type CartLine = {
  id: string
  quantity: number
  maxQuantity?: number
  storeId?: string
  product?: { sku: string; sellerStoreId?: string; price?: number }
}
export type Cart = { id: string; lines?: CartLine[]; storeProperties?: { minimumValue?: number } }
type Filler = { modalIvuPublication?: string }
type CartId = string | null | undefined

/** The back end that keeps the customers' carts. */
export class CartApiClient {
  private readonly carts

  constructor(path: string) {
    this.carts = backEnd(`${path}/cartApiClient`)
  }

  /**
   * The `address` tag encodes each inserted value, so an id such as c/1 stays one segment, c%2F1.
   */
  getCart(cartId: string) {
    return this.carts.context().get<Cart>(address`/cart/${cartId}`)
  }

  addLine(cartId: string, line: { sku: string; storeId?: string; sellerStoreId?: string }) {
    return this.lines().post<Cart>(address`/cart/${cartId}/line`, line)
  }

  updateLine(cartId: string, lineId: string, changes: object) {
    return this.lines().post<Cart>(address`/cart/${cartId}/line/${lineId}`, changes)
  }

  deleteLine(cartId: string, lineId: string) {
    return this.lines().delete<Cart>(address`/cart/${cartId}/line/${lineId}`)
  }

  applyCoupon(cartId: string, code: string) {
    return this.carts.context().put(address`/cart/${cartId}/coupon/${code}`)
  }

  /**
   * The filler has a complete address of its own, so it gets a separate client, with the carts'
   * key, and an empty path.
   */
  async fetchCartFiller(cartId: CartId, products: FillerProduct[]) {
    const filler = this.setupCartFillerEndpoint(cartId, products)
    const client = await HttpClientFactory.getClientWithBasicAuthAndContext(filler, this.carts.config.apiKey)
    return client.get('')
  }

  setupCartFillerEndpoint(cartId: CartId, products: FillerProduct[]) {
    // A configured address replaces the usual host; an empty one counts as not configured.
    const { modalIvuPublication } = (this.carts.config.extras ?? {}) as Filler
    return cartFillerAddress(cartId, products, modalIvuPublication)
  }

  /**
   * Shared by the three line changes, so that they all ask for the same type of answer.
   */
  private lines() {
    return this.carts.context({ headers: { Accept: 'application/cart+json' } })
  }
}

/** The customer's cart. Changing a line gives the new cart, or the back end's reply if it refused. */
export class CartService {
  private readonly client: CartApiClient

  constructor(screen: string) {
    this.client = new CartApiClient(`${screen}/cartService`)
  }

  /**
   * Gives the whole response, unlike the line methods, and null on failure.
   */
  getCart(cartId: string) {
    return orElse('getCart error - ', null, () => this.client.getCart(cartId))
  }

  addLine(cartId: string, sku: string, storeId?: string, sellerStoreId?: string) {
    // The result may be a cart, the reply to a refusal, or an error without status. Callers must
    // tell them apart before using `lines`.
    return orElse('addLine error - ', replyOf, async () => {
      const { data } = await this.client.addLine(cartId, { sku, storeId, sellerStoreId })
      return data
    })
  }

  updateLine(cartId: string, lineId: string, changes: object) {
    return orElse('updateLine error - ', replyOf, async () => {
      const { data } = await this.client.updateLine(cartId, lineId, changes)
      return data
    })
  }

  deleteLine(cartId: string, lineId: string) {
    return orElse('deleteLine error - ', replyOf, async () => {
      const { data } = await this.client.deleteLine(cartId, lineId)
      return data
    })
  }

  /** Puts several products into the cart. They are in it only if the answer has status 200. */
  fetchCartFiller(cartId: CartId, products: FillerProduct[]) {
    // Even a reply with status 500 ends as an error without status, so comparing the status with
    // 200 is enough. The type lets callers make that comparison without first checking for an
    // error.
    const refused = (failure: unknown): Missing<{ status: number }, Error> => asError(failure)
    return orElse('fetchCartFiller error - ', refused, () => this.client.fetchCartFiller(cartId, products))
  }

  /** Whether the cart accepts the coupon. Rejects if the request failed without a decision. */
  applyCoupon(cartId: string, code: string) {
    // Throwing from the fallback makes applyCoupon reject. False therefore means that the back end
    // decided against the coupon, not that the connection failed.
    const refused = (failure: unknown) => {
      if (isRefusal(failure)) return false
      throw failure
    }
    return orElse('applyCoupon error - ', refused, async () => {
      // The answer's content isn't needed: completing without a failure is the acceptance.
      await this.client.applyCoupon(cartId, code)
      return true
    })
  }
}
