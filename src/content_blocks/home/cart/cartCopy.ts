/*
 * Wraps the general copy of the basket so that it is stored with a customer's id and read back for
 * that customer. Reading and saving both go through orElse, with undefined as the fallback.
 */
import type { ProductCellRecord } from '../../../core/api'
import { orElse } from '../../../core/failures'
import { currentCustomer } from '../../../core/session'
import { storage } from '../../../platform/storage'
import { keptCopy, type KeptCopy } from '../kept/keptCopy'

const copy = keptCopy<ProductCellRecord[]>('Cart', 'CACHED_CART')
const ownerKey = 'CACHED_CART_CUSTOMER'

/** The device caches one basket together with its customer, so that nobody is reminded of another one's. */
export const cartCopy: KeptCopy<ProductCellRecord[]> = {
  ...copy,
  read: () =>
    orElse('Cart:getCachedData error', undefined, async () => {
      const [owner, { customerId }] = await Promise.all([storage.read(ownerKey), currentCustomer()])
      // A null owner means that no customer was stored beside the basket, and then it is still
      // shown.
      return owner === null || owner === customerId ? copy.read() : undefined
    }),
  save: (lines) =>
    orElse('Cart:setCachedData error', undefined, async () => {
      const { customerId } = await currentCustomer()
      // Both keys go in one write, so that the lines and their owner stay together.
      await storage.writeAll({ [copy.key]: JSON.stringify(lines), [ownerKey]: customerId })
    }),
}
