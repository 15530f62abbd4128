import { callShell, EventManager } from '../../../core/shell'
import { inTime } from '../../../core/timing'
import { quickCartRecord } from '../../../offers'
import { getCart, getCartLineBySellerStoreId } from '../state/cartLines'
import type { NearbyStore, StoreProduct } from '../state/records'
import { withoutEmptyLine, type Outcome } from './changeLine'
import { failureTexts } from './failures'

/** The cart that the shell holds; none as long as a visitor has put nothing into one. */
export async function readCart() {
  const cartId = await callShell('CartManager', 'getCartId')
  if (!cartId) return undefined
  const cart = await getCart(cartId)
  if (!cart?.id) throw new Error('Carrinho sem resposta')
  return cart
}

/** Adds a visitor's first product. The shell creates the cart for it, and tells when it is ready. */
export async function startCart({ id, sku }: StoreProduct, store: NearbyStore): Promise<Outcome> {
  let stop = () => undefined as void
  const told = new Promise<void>((resolve) => {
    const listening = EventManager.addListener('cartDidUpdate', () => resolve())
    stop = () => listening.remove()
  })
  const record = { ...quickCartRecord(id, sku, store.sellerId ?? ''), sellerStoreId: store.id }
  callShell('CartManager', 'addProductToCart', record)
  await inTime(told, undefined, 15000).finally(stop)
  const cart = await readCart().catch(() => undefined)
  if (cart && getCartLineBySellerStoreId(cart, sku, store.sellerId, store.id))
    return withoutEmptyLine({ sku, store }, cart)
  return { cart, failure: 'ADD_ITEM_ERROR', notice: { message: failureTexts.ADD_ITEM_ERROR } }
}
