import { logFailure, orElse } from '../../core/failures'
import { address } from '../../platform/address'
import { basketClient } from '../session/basketClient'
import { getIntegrationManager } from '../shell/integrationManager'
import { actionCreators } from '../store/basketDomain'
import { basketStore } from '../store/basketStore'
import { loadAppDomain } from './loadAppDomain'
import { runUseCase } from './useCase'

const cartNow = () => basketStore.getState().basketDomain.cart.data
const carts = () =>
  basketClient(basketStore.getState().config.api?.cart ?? '', { Accept: 'application/cart+json' })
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

/** None of it takes the line out. A refused quantity leaves the true one, which the basket then shows. */
export async function updateCartLineQuantity(lineId: string, quantity: number) {
  const hasChanged = await runUseCase('CHANGE_QUANTITY', async () => {
    if (quantity) await carts().post(pathOf(lineId), { quantity })
    else await removeLineAndNotifyShell(lineId)
    await loadAppDomain()
  })
  if (!hasChanged) await loadAppDomain()
}

export const removeCartLine = (lineId: string) =>
  runUseCase('REMOVE_PRODUCT', async () => {
    await removeLineAndNotifyShell(lineId)
    await loadAppDomain()
  })

export async function removeServiceFromCartLine(
  lineId: string,
  service: { id: string; productSku?: string },
) {
  const isRemoved = await runUseCase('REMOVE_SERVICE', async () => {
    const { id, productSku } = service
    await carts().delete(pathOf(lineId) + address`/service/${id}`, { productSku })
    await loadAppDomain()
  })
  if (!isRemoved) await loadAppDomain()
}

/** Removes one line after the other of the cart as it is now. Whatever could not be removed shows again. */
export async function removeMultipleCartLines(lineIds: string[]) {
  const cart = cartNow()
  const { CART } = actionCreators
  basketStore.dispatch(CART.createRequestedAction())
  try {
    for (const lineId of lineIds) await removeLineAndNotifyShell(lineId, cart)
  } catch (failure) {
    logFailure('removeMultipleCartLines', failure)
  }
  await loadAppDomain()
}
