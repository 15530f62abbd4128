import { useRoute } from '@react-navigation/native'
import type { Location } from '../store/detailSlice'
import { useExplore } from '../store/exploreStore'
import type { ExploreProduct } from '../store/records'

/** What opens a product in a tab: the product as the list had it. */
type DetailParams = { product: ExploreProduct; location: Location }

/** The product of the tab that the screen stands in. */
export function useDetail() {
  const { product: given, location } = useRoute().params as DetailParams
  const detail = useExplore((state) => state.detail.tabs[location])
  return { given, location, ...detail }
}
