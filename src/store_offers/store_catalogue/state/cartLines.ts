import { CartService } from '../../../core/api'
import { featurePath } from '../settings'
import type { KelmStore } from './KelmStore'
import { readCart } from './readAnswers'
import type { Cart } from './records'

const carts = () => new CartService(featurePath)

/** The cart as its back end has it; none where it can't be had. */
export const getCart = async (cartId: string) => readCart((await carts().getCart(cartId))?.data)

export const setCart = (store: KelmStore, cart: Cart | undefined) => store.setState({ cart })

// Each of these gives the new cart, which has `lines`; else the reply that tells why it was refused, or the failure.
export const addLineToCart = (cartId: string, sku: string, sellerId?: string, sellerStoreId?: string) =>
  changed(carts().addLine(cartId, sku, sellerId, sellerStoreId))
export const updateLineOnCart = (cartId: string, lineId: string, changes: { quantity: number }) =>
  changed(carts().updateLine(cartId, lineId, changes))
export const deleteLineFromCart = (cartId: string, lineId: string) =>
  changed(carts().deleteLine(cartId, lineId))

async function changed(answer: Promise<unknown>) {
  const told = await answer
  return readCart(told) ?? told
}

/** The line of a product from any store of a seller. */
export const getCartLineBySellerId = (cart: Cart | undefined, sku: string, sellerId?: string) =>
  cart?.lines?.find(({ product, storeId }) => product?.sku === sku && storeId === sellerId)

/** The line of a product from one store. */
export const getCartLineBySellerStoreId = (
  cart: Cart | undefined,
  sku: string,
  sellerId?: string,
  sellerStoreId?: string,
) =>
  cart?.lines?.find(
    ({ product, storeId }) =>
      product?.sku === sku && storeId === sellerId && product.sellerStoreId === sellerStoreId,
  )
