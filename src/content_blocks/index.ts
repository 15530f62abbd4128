export { DiscountFlag } from './parts/DiscountFlag'
export { ProductConditionStamp } from './parts/ProductConditionStamp'
export { ProductTile } from './parts/ProductTile'
export { RatingStars } from './parts/RatingStars'
