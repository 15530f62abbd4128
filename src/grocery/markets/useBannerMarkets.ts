import { useEffect } from 'react'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { storeGetList } from './storeRequests'

/** Has a banner's markets loaded as soon as it is known where to; tells whether that is known. */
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
