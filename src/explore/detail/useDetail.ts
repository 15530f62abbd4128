import { useRoute } from '@react-navigation/native'
import type { Location } from '../store/detailSlice'
import { useExplore } from '../store/exploreStore'
import type { ExploreProduct } from '../store/records'

/** The route's parameters: the product as its list knew it, and the tab. */
type DetailParams = { product: ExploreProduct; location: Location }

/** The product that is open in the screen's tab. */
export function useDetail() {
  const { product: given, location } = useRoute().params as DetailParams
  const detail = useExplore((state) => state.detail.tabs[location])
  return { given, location, ...detail }
}
