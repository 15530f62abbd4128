import { useEffect, useEffectEvent } from 'react'
import { trackAppsFlyerEventViewProductList } from '../core/tracking'
import type { WishlistItem } from './WishlistItem'

/** Tells attribution each time that the list shows other products at its top. */
export function useListSeen(items: readonly WishlistItem[]) {
  const top = items.slice(0, 3)
  const tell = useEffectEvent(() => trackAppsFlyerEventViewProductList(top))
  const ids = top.map(({ prodId }) => prodId).join()
  useEffect(() => {
    if (ids) tell()
  }, [ids])
}
