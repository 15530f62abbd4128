import { useEffect, useEffectEvent } from 'react'
import { appEvents } from '../events'

/** Hears of each product that is taken out of the list of favourites. */
export function useRemovals(onRemove: (prodId: string) => void) {
  const remove = useEffectEvent(onRemove)
  useEffect(() => {
    const listening = appEvents.addListener('productRemovedFromWishlist', ({ prodId }) => remove(prodId))
    return () => listening.remove()
  }, [])
}
