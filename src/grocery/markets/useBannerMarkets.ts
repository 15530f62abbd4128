import { useEffect } from 'react'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { storeGetList } from './storeRequests'

/** Loads the markets for a banner as soon as the delivery address is known. Tells whether it is. */
export function useBannerMarkets() {
  const dispatch = useGroceryDispatch()
  const address = useGrocery(({ app }) => app.address?.id)
  const isCustomer = useGrocery(({ app }) => Boolean(app.user.id))
  const postalCode = useGrocery(({ app }) => app.unloggedPostalCode)
  const place = (isCustomer && address) || postalCode
  useEffect(() => {
    if (place) void dispatch(storeGetList())
  }, [dispatch, place])
  return Boolean(address || postalCode)
}
