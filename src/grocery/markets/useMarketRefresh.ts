import { useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { onReturn } from '../../platform/foreground'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { marketPlace } from './marketPlace'
import { storeGetList } from './storeRequests'

/** Loads the markets for each new place, and again when the customer comes back to the app. */
export function useMarketRefresh() {
  const dispatch = useGroceryDispatch()
  const place = useGrocery(({ app }) => marketPlace(app))
  const isAsking = useGrocery(({ store }) => store.pending.list)
  useLayoutEffect(() => {
    void dispatch(storeGetList({ withType: true, place }))
  }, [dispatch, place])
  const refresh = useEffectEvent(() => {
    if (!isAsking) void dispatch(storeGetList({ withType: true }))
  })
  useEffect(() => {
    const following = onReturn(() => refresh())
    return () => following.remove()
  }, [])
}
