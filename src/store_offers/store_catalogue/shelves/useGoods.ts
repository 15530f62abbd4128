import { useState } from 'react'
import { inTime } from '../../../core/timing'
import { refreshCart } from '../basket/changeBasket'
import { useCataloguePages } from '../parts/useCataloguePages'
import { useKelmStore } from '../state/KelmStore'
import { getStore } from '../state/storeCatalog'
import type { StoreCatalogPage } from '../state/records'
import { TrackingService } from '../tracking'

const productsOf = ({ products }: StoreCatalogPage) => products

/**
 * What the chosen store sells, or one of its shelves, and what a search finds there. The shelves stay while the
 * customer searches.
 */
export function useGoods(shelf?: { isShelf: true; tag?: string }) {
  const store = useKelmStore()
  const [search, setSearch] = useState({ term: '', count: 0 })
  const { term, count } = search
  const all = useCataloguePages(async (page) => {
    // The cart tells the quantities, so the first page waits for it, but not for long.
    const cart = page.offset ? undefined : inTime(refreshCart(store), undefined)
    const [answer] = await Promise.all([getStore(store, { ...shelf, ...page }), cart])
    return answer
  }, productsOf)
  const found = useCataloguePages(
    (page): Promise<StoreCatalogPage> =>
      term ? getStore(store, { ...shelf, ...page, searchTerm: term }) : Promise.resolve({}),
    productsOf,
    count,
  )
  const { status, first } = all
  return {
    ...(term ? found : all),
    /** The first page without a search, which also holds the shelves. */
    whole: status === 'ready' ? first : undefined,
    /** Why the list can't be shown at all. */
    error: status === 'failed' ? (first?.error ?? {}) : status === 'ready' ? first?.error : undefined,
    term,
    /** Searches, also for the same term again. An empty text shows all products again. */
    search: (text: string) => {
      setSearch({ term: text.trim(), count: count + 1 })
      const sellerStoreId = store.getState().selectedStore?.id
      if (text.trim())
        TrackingService.logKelmStoreAction('ProductSearch', { searchTerm: text, sellerStoreId })
    },
  }
}
