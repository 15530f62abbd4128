import { createNavigation } from '../../core/navigation'

export type ExploreRoute =
  'Product' | 'SKUSelector' | 'FreightCalculation' | 'SellerInfo' | 'ProductDescription'

/** Navigates between the feed's screens, to its first tab, and from the tutorial to the profiles. */
export const exploreNavigation = createNavigation<ExploreRoute | 'Tab1Navigation' | 'CustomerClusters'>()
