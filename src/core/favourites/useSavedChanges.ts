import { useEffect, useEffectEvent } from 'react'
import { appEvents } from '../events'

/** Hears of each product that joins or leaves the customer's favourites, on whatever screen that happens. */
export function useSavedChanges(onChange: (prodId: string, isSaved: boolean, sku?: string) => void) {
  const change = useEffectEvent(onChange)
  useEffect(() => {
    const listening = [
      appEvents.addListener('productAddedToWishlist', ({ prodId, sku }) => change(prodId, true, sku)),
      appEvents.addListener('productRemovedFromWishlist', ({ prodId }) => change(prodId, false)),
    ]
    return () => listening.forEach((one) => one.remove())
  }, [])
}

/** Tells all of them. */
export const announceSaved = (prodId: string, isSaved: boolean, sku?: string) =>
  isSaved
    ? appEvents.emit('productAddedToWishlist', { prodId, sku })
    : appEvents.emit('productRemovedFromWishlist', { prodId })
