import { useEffect, useEffectEvent } from 'react'
import { appEvents } from '../events'

/** Calls `onChange` for each product that is added to or removed from the customer's favourites, on any screen. */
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

/** Reports such a change to all of these listeners. */
export const announceSaved = (prodId: string, isSaved: boolean, sku?: string) =>
  isSaved
    ? appEvents.emit('productAddedToWishlist', { prodId, sku })
    : appEvents.emit('productRemovedFromWishlist', { prodId })
