import { createNavigation } from '../../core/navigation'

export type ExploreRoute =
  'Product' | 'SKUSelector' | 'FreightCalculation' | 'SellerInfo' | 'ProductDescription'

/** The moves between the feed's screens, and to its first tab. */
export const exploreNavigation = createNavigation<ExploreRoute | 'Tab1Navigation'>()
