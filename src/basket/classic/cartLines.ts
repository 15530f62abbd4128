import { orElse } from '../../core/failures'
import { address } from '../../platform/address'
import { basketBackEnd } from '../session/basketClient'
import { getIntegrationManager } from '../shell/integrationManager'
import { actionCreators } from '../store/basketDomain'
import { basketStore } from '../store/basketStore'
import { changeCart } from './changeCart'

const cartNow = () => basketStore.getState().basketDomain.cart.data
const carts = () => basketBackEnd('cart', { Accept: 'application/cart+json' })
const pathOf = (lineId: string, cart = cartNow()) => address`/${cart?.id}/line/${lineId}`

/** Takes a line out of the cart. The shell's cart hears of it; should that fail, the line is gone all the same. */
export async function removeLineAndNotifyShell(lineId: string, cart = cartNow()) {
  const line = cart?.lines?.find(({ id }) => id === lineId)
  await carts().delete(pathOf(lineId, cart))
  const sku = line?.productSku ?? ''
  const storeId = String(line?.storeId ?? line?.product?.sellerStoreId ?? '')
  await orElse('notifyProductRemoved', undefined, () =>
    getIntegrationManager().getCartManager().notifyProductRemoved({ sku, storeId }),
  )
}

/** None of it takes the line out. */
export const updateCartLineQuantity = (lineId: string, quantity: number) =>
  changeCart({
    name: 'CHANGE_QUANTITY',
    decides: `line ${lineId}`,
    as: quantity,
    send: () => (quantity ? carts().post(pathOf(lineId), { quantity }) : removeLineAndNotifyShell(lineId)),
  })

export const removeCartLine = (lineId: string) =>
  changeCart({
    name: 'REMOVE_PRODUCT',
    decides: `line ${lineId}`,
    as: 0,
    send: () => removeLineAndNotifyShell(lineId),
  })

export const removeServiceFromCartLine = (lineId: string, service: { id: string; productSku?: string }) =>
  changeCart({
    name: 'REMOVE_SERVICE',
    decides: `service ${service.id} of line ${lineId}`,
    send: () =>
      carts().delete(pathOf(lineId) + address`/service/${service.id}`, { productSku: service.productSku }),
  })

/** Removes one line after the other of the cart as it is now. Whatever could not be removed shows again. */
export function removeMultipleCartLines(lineIds: string[]) {
  const cart = cartNow()
  const outcome = changeCart({
    name: 'REMOVE_PRODUCT',
    decides: 'lines',
    as: lineIds,
    async send() {
      for (const lineId of lineIds) await removeLineAndNotifyShell(lineId, cart)
    },
  })
  basketStore.dispatch(actionCreators.CART.createRequestedAction())
  return outcome
}
