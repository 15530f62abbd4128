import { orElse } from '../../core/failures'
import { address } from '../../platform/address'
import { basketBackEnd } from '../session/basketClient'
import { getIntegrationManager } from '../shell/integrationManager'
import { actionCreators } from '../store/basketDomain'
import { basketStore } from '../store/basketStore'
import { changeCart, type Cart } from './changeCart'

const carts = () => basketBackEnd('cart', { Accept: 'application/cart+json' })
const pathOf = (lineId: string, cart: Cart) => address`/${cart?.id}/line/${lineId}`

/** Removes a line from the cart and notifies the shell. If only the notification fails, the line stays removed. */
export async function removeLineAndNotifyShell(lineId: string, cart: Cart) {
  const line = cart?.lines?.find(({ id }) => id === lineId)
  await carts().delete(pathOf(lineId, cart))
  const sku = line?.productSku ?? ''
  const storeId = String(line?.storeId ?? line?.product?.sellerStoreId ?? '')
  await orElse('notifyProductRemoved', undefined, () =>
    getIntegrationManager().getCartManager().notifyProductRemoved({ sku, storeId }),
  )
}

/** A quantity of 0 removes the line. */
export const updateCartLineQuantity = (lineId: string, quantity: number) =>
  changeCart({
    name: 'CHANGE_QUANTITY',
    decides: `line ${lineId}`,
    as: quantity,
    send: (cart) =>
      quantity ? carts().post(pathOf(lineId, cart), { quantity }) : removeLineAndNotifyShell(lineId, cart),
  })

export const removeCartLine = (lineId: string) =>
  changeCart({
    name: 'REMOVE_PRODUCT',
    decides: `line ${lineId}`,
    as: 0,
    send: (cart) => removeLineAndNotifyShell(lineId, cart),
  })

export const removeServiceFromCartLine = (lineId: string, service: { id: string; productSku?: string }) =>
  changeCart({
    name: 'REMOVE_SERVICE',
    decides: `service ${service.id} of line ${lineId}`,
    send: (cart) =>
      carts().delete(pathOf(lineId, cart) + address`/service/${service.id}`, {
        productSku: service.productSku,
      }),
  })

/** Removes these lines from the current cart, one after the other. Lines that could not be removed show again. */
export function removeMultipleCartLines(lineIds: string[]) {
  const outcome = changeCart({
    name: 'REMOVE_PRODUCT',
    decides: 'lines',
    as: lineIds,
    async send(cart) {
      for (const lineId of lineIds) await removeLineAndNotifyShell(lineId, cart)
    },
  })
  basketStore.dispatch(actionCreators.CART.createRequestedAction())
  return outcome
}
