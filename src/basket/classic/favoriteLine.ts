import { address } from '../../platform/address'
import { osName } from '../../platform/os'
import { loadAppDomain } from '../services/loadAppDomain'
import { asCustomer } from '../services/login'
import { basketBackEnd } from '../session/basketClient'
import { tellSaved } from '../shell/tellSaved'
import { actionCreators } from '../store/basketDomain'
import { basketStore } from '../store/basketStore'
import { isLogged } from '../store/customer'
import { removeLineAndNotifyShell } from './cartLines'
import { changeCart, type Cart } from './changeCart'

/**
 * Moves a line to the customer's saved products, or to a visitor's temporary list. Without such a list the visitor logs
 * in first, and on an iPhone always.
 */
export function favoriteProductFromCartLine(lineId: string, sku: string) {
  const { temporaryWishlistId } = basketStore.getState().config
  const wasLogged = isLogged(basketStore.getState())
  const isCustomers = wasLogged || osName === 'ios' || !temporaryWishlistId
  const saved = cartNow().data?.lines?.find(({ id }) => id === lineId)
  const isJoining = isCustomers && !wasLogged
  async function send(cart: Cart) {
    if (isCustomers) await saveForCustomer(sku)
    else await save(address`/temporary-list/${temporaryWishlistId}/product`, sku)
    tellSaved(isCustomers ? saved?.productId : undefined, sku)
    const line = isJoining ? await findInJoinedCart(sku) : lineId
    if (line) await removeLineAndNotifyShell(line, isJoining ? cartNow().data : cart)
  }
  const name = isCustomers ? 'FAVORITE_PRODUCT' : 'TEMPORARY_FAVORITE_PRODUCT'
  const move = () => changeCart({ name, decides: `line ${lineId}`, as: 'saved', send })
  return isCustomers ? asCustomer(move) : move()
}

/** A login merges the visitor's cart into the customer's, where the line has another id. */
async function findInJoinedCart(sku: string) {
  basketStore.dispatch(actionCreators.CART.createResetDataAction())
  void loadAppDomain()
  const { data } = await cartOnceLoaded()
  return data?.lines?.find(({ productSku }) => productSku === sku)?.id
}

const cartNow = () => basketStore.getState().basketDomain.cart
/** Resolves when the cart is loaded, by whichever load: a login reloads the whole basket as well. */
const cartOnceLoaded = () =>
  new Promise<ReturnType<typeof cartNow>>((resolve) => {
    const stop = basketStore.subscribe(() => {
      if (cartNow().status !== 'FULFILLED' && cartNow().status !== 'FAILED') return
      stop()
      resolve(cartNow())
    })
  })

function saveForCustomer(sku: string) {
  const { id, token } = basketStore.getState().customer
  return save(address`/wishlist/${id}/product`, sku, { token })
}

const save = (path: string, sku: string, query = {}) =>
  basketBackEnd('savedProduct').post(path, { products: [{ sku }] }, query)
