export { DiscountFlag } from './parts/DiscountFlag'
export { ProductConditionStamp } from './parts/ProductConditionStamp'
export { ProductTile } from './parts/ProductTile'
export { RatingStars } from './parts/RatingStars'
export { DailyOfferList, type DailyOfferListProps } from './products/DailyOfferList'
export { FilterButton, type FilterButtonProps } from './products/FilterButton'
export { ProductCell, type ProductCellProps } from './products/brand_cell/ProductCell'
export { HotOffersCarousel, type HotOffersCarouselProps } from './products/carousels/HotOffersCarousel'
export { ProductsCarousel, type ProductsCarouselProps } from './products/carousels/ProductsCarousel'
export {
  RecommendationsCarousel,
  type RecommendationsCarouselProps,
} from './products/carousels/RecommendationsCarousel'
export { ProductsGrid, type ProductsGridProps } from './products/grid/ProductsGrid'
export { ProductListCell, type ProductListCellProps } from './products/list_cell/ProductListCell'
