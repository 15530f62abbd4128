import { BFFService } from '../core/api'
import { readList, useNativeConfig, type ListSetting } from '../core/config'
import { useLoad } from '../core/loading'

/** The customer's saved products with the largest discounts, where the shell has them switched on. */
export function useTopFavourites(customerId: string) {
  const features = useNativeConfig('home')?.extras?.enabled_features as ListSetting | undefined
  const { state } = useLoad(customerId, () => new BFFService('wishlist').fetchTopFavorites())
  return readList(features).includes('topFavorites') && state.status === 'ready' ? state.data : []
}
