import { basketBackEnd } from '../session/basketClient'
import { actionCreators } from '../store/basketDomain'
import { readStores } from '../store/readRecords'
import type { CartRecord } from '../store/records'
import type { BasketLoad } from './basketLoads'
import { fillEntry } from './fillEntry'

/** Action that reports a cart with several lines, which may have a store conflict. */
const STORE_CONFLICT_INITILIAZED = 'STORE_CONFLICT_INITILIAZED'

/** Looks up the physical stores that the cart's lines come from. */
export function getStoresOnCart(load: BasketLoad, { lines = [] }: CartRecord) {
  if (lines.length > 1) load.write({ type: STORE_CONFLICT_INITILIAZED })
  const pairs = lines.flatMap(({ storeId, product }) =>
    product?.sellerStoreId ? [{ sellerId: storeId, sellerStoreId: product.sellerStoreId }] : [],
  )
  const wanted = new Map(pairs.map((pair) => [`${pair.sellerId}/${pair.sellerStoreId}`, pair]))
  const stores = basketBackEnd('storeApiUrl', {}, load.signal)
  return fillEntry(load, actionCreators.STORES, async () => {
    const answers = await Promise.all(
      [...wanted.values()].map((pair) => stores.get<{ stores?: unknown }>('', pair)),
    )
    return answers.flatMap(({ data }) => readStores(data.stores).slice(0, 1))
  })
}
