import { useEffect } from 'react'
import { useCustomerChange } from '../../../core/session'
import { EventManager } from '../../../core/shell'
import { useKelmStore } from '../state/KelmStore'
import { refreshCart } from './changeBasket'

const ownScreens = ['KELMOffers', 'KelmStore', 'KELMStore']

/** Reads the cart again when the customer comes back, for example from the basket, and after a login. */
export function useFreshCart() {
  const store = useKelmStore()
  useCustomerChange(() => void refreshCart(store))
  useEffect(() => {
    const coming = EventManager.addViewDidAppearListener(({ module_name, configs }) => {
      if (ownScreens.includes(module_name ?? configs?.module_name ?? '')) void refreshCart(store)
    })
    return () => coming.remove()
  }, [store])
}
