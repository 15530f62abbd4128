import { openAddressModal } from '../address/addressRequests'
import { groceryAnalytics } from '../analytics'
import { groceryNavigation } from '../navigation'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import type { Market } from './marketRecords'

/** Leads to a market's page, once it is known where to deliver. The chain's own stores lead elsewhere. */
export function useChooseMarket(selectStoreKelm: (market: Market) => void) {
  const dispatch = useGroceryDispatch()
  const hasPlace = useGrocery(({ app }) => Boolean(app.address ?? app.unloggedPostalCode))
  return (market: Market) => {
    if (!hasPlace) void dispatch(openAddressModal())
    else if (market.isKelm) selectStoreKelm(market)
    else groceryNavigation.push('WEBVIEW', { storeSlug: market.slug })
    groceryAnalytics.emit('visit_store', { store: market })
  }
}
