import { useState } from 'react'
import { BFFService } from '../core/api'
import { readList, useNativeConfig, type ListSetting } from '../core/config'
import { useSavedChanges } from '../core/favourites'
import { useLoad } from '../core/loading'
import { useCustomerChange } from '../core/session'

/** The customer's saved products with the largest discounts, where the shell has them switched on. */
export function useTopFavourites(customerId: string) {
  const features = useNativeConfig('home')?.extras?.enabled_features as ListSetting | undefined
  const { state, reload } = useLoad(customerId, async () =>
    customerId ? new BFFService('wishlist').fetchTopFavorites() : [],
  )
  // Those that are taken out while the list shows leave at once.
  const [removed, setRemoved] = useState<readonly string[]>([])
  useSavedChanges((prodId, isSaved) =>
    setRemoved((before) => {
      const others = before.filter((one) => one !== prodId)
      return isSaved ? others : [...others, prodId]
    }),
  )
  useCustomerChange(() => setRemoved([]))
  const isShown = state.status === 'ready' && readList(features).includes('topFavorites')
  const topFavourites = isShown ? state.data.filter(({ prodId }) => !removed.includes(prodId)) : []
  return { topFavourites, reload }
}
