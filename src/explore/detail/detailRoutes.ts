import type { StackRoute } from '../../core/navigation'
import type { ExploreRoute } from '../navigation/exploreNavigation'
import { FreightCalculationScreen } from './FreightCalculationScreen'
import { ProductDescriptionScreen } from './ProductDescriptionScreen'
import { ProductDetailScreen } from './ProductDetailScreen'
import { SellerInfoScreen } from './SellerInfoScreen'
import { SKUSelectorScreen } from './SKUSelectorScreen'

/** The screens of one product, which every tab can show. */
export const detailRoutes = (): Record<ExploreRoute, StackRoute> => ({
  Product: { screen: ProductDetailScreen },
  SKUSelector: { screen: SKUSelectorScreen },
  FreightCalculation: { screen: FreightCalculationScreen },
  SellerInfo: { screen: SellerInfoScreen },
  ProductDescription: { screen: ProductDescriptionScreen },
})
