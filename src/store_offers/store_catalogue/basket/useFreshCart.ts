import { useEffect } from 'react'
import { logFailure } from '../../../core/failures'
import { useCustomerChange } from '../../../core/session'
import { EventManager } from '../../../core/shell'
import { useKelmStore, type KelmStore } from '../state/KelmStore'
import { refreshCart } from './changeBasket'

const ownScreens = ['KELMOffers', 'KelmStore', 'KELMStore']

/** Reads the cart again when the customer comes back, from the basket for one, and when a visitor has logged in. */
export function useFreshCart() {
  const store = useKelmStore()
  useCustomerChange(() => refresh(store))
  useEffect(() => {
    const coming = EventManager.addViewDidAppearListener(({ module_name, configs }) => {
      if (ownScreens.includes(module_name ?? configs?.module_name ?? '')) refresh(store)
    })
    return () => coming.remove()
  }, [store])
}

const refresh = (store: KelmStore) =>
  void refreshCart(store)?.catch((failure: unknown) => logFailure('getCart error: ', failure))
