import { createNavigation } from '../../core/navigation'

export type ExploreRoute =
  'Product' | 'SKUSelector' | 'FreightCalculation' | 'SellerInfo' | 'ProductDescription'

/** The moves between the feed's screens, to its first tab, and past its tutorial. */
export const exploreNavigation = createNavigation<ExploreRoute | 'Tab1Navigation' | 'CustomerClusters'>()
