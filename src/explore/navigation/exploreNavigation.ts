import { createNavigation } from '../../core/navigation'

export type ExploreRoute =
  'Product' | 'SKUSelector' | 'FreightCalculation' | 'SellerInfo' | 'ProductDescription'

/** The moves between the feed's screens. */
export const exploreNavigation = createNavigation<ExploreRoute>()
