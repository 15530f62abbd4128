import { orElse } from '../../core/failures'
import { storage } from '../../platform/storage'

const keyOf = (customerId: string) => `@EXPLORE_LAST_VIEWED_PRODUCTS:${customerId}`
let writing: Promise<unknown> = Promise.resolve()

/** The products that a customer opened from the feed, most recent first. */
export const LastViewedProducts = {
  read: async (customerId: string) => {
    const ids = JSON.parse((await storage.read(keyOf(customerId))) || '[]') as unknown
    if (!Array.isArray(ids)) throw new Error('Lista ilegível')
    return ids.map(String)
  },
  /** Records a view. Writes are queued, and a stored list that can't be read is left as it is. */
  addProductId(productId: string | undefined, customerId: string) {
    if (!productId || !customerId) return
    writing = writing.then(() =>
      orElse('LastViewedProducts.addProductId error', undefined, async () => {
        const others = (await LastViewedProducts.read(customerId)).filter((id) => id !== productId)
        await storage.write(keyOf(customerId), JSON.stringify([productId, ...others]))
      }),
    )
  },
}
