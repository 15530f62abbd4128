import { address } from '../../platform/address'
import { basketClient } from '../session/basketClient'
import { basketStore } from '../store/basketStore'
import { isLogged } from '../store/customer'
import { removeLineAndNotifyShell } from './cartLines'
import { login } from './credentials'
import { loadAppDomain } from './loadAppDomain'
import { runUseCase } from './useCase'

/** Moves a line to the saved products: the customer's, or those of a visitor. Without either a visitor logs in first. */
export async function favoriteProductFromCartLine(lineId: string, sku: string) {
  const { temporaryWishlistId } = basketStore.getState().config
  const isCustomers = isLogged(basketStore.getState()) || !temporaryWishlistId
  await runUseCase(isCustomers ? 'FAVORITE_PRODUCT' : 'TEMPORARY_FAVORITE_PRODUCT', async () => {
    if (!isCustomers) await save(address`/temporary-list/${temporaryWishlistId}/product`, sku)
    else if (await login()) await saveForCustomer(sku)
    else throw new Error('Ninguém entrou')
    await removeLineAndNotifyShell(lineId)
    await loadAppDomain()
  })
}

function saveForCustomer(sku: string) {
  const { id, token } = basketStore.getState().customer
  return save(address`/wishlist/${id}/product`, sku, { token })
}

const save = (path: string, sku: string, query = {}) =>
  basketClient(basketStore.getState().config.api?.savedProduct ?? '').post(
    path,
    { products: [{ sku }] },
    query,
  )
