import { useEffect } from 'react'
import { appEvents } from '../../core/events'
import { useExploreDispatch } from '../store/exploreStore'
import { markProduct } from './favourites'

/** Keeps the hearts in step with products that are let go in the list of favourites. */
export function useRemovals() {
  const dispatch = useExploreDispatch()
  useEffect(() => {
    const listening = appEvents.addListener('productRemovedFromWishlist', ({ prodId }) =>
      dispatch(markProduct(prodId, false)),
    )
    return () => listening.remove()
  }, [dispatch])
}
