import { useEffect } from 'react'
import { logFailure } from '../../../core/failures'
import { EventManager } from '../../../core/shell'
import { useCatalogue, useKelmStore } from '../state/KelmStore'
import { refreshCart } from './changeBasket'

const ownScreens = ['KELMOffers', 'KelmStore', 'KELMStore']

/** Reads the cart again when the customer comes back, from the basket for one, and when a visitor has logged in. */
export function useFreshCart() {
  const store = useKelmStore()
  const customerId = useCatalogue((state) => state.customerId)
  useEffect(() => {
    const refresh = () =>
      refreshCart(store)?.catch((failure: unknown) => logFailure('getCart error: ', failure))
    if (customerId && store.getState().cart) void refresh()
    const coming = EventManager.addViewDidAppearListener(({ module_name, configs }) => {
      if (ownScreens.includes(module_name ?? configs?.module_name ?? '')) void refresh()
    })
    return () => coming.remove()
  }, [store, customerId])
}
