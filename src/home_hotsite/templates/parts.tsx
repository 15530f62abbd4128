/*
 * Small pieces shared by the templates: stars that keep one fixed size whatever size is passed, a
 * discount flag, and a stamp that draws nothing.
 */
import { ContentKit } from '../../content_engine'
import { Rating } from '../../design_kit'
import { EmptyView } from '../../core/brand'

export const RatingStars = ({ rating }: { rating?: number; size?: number }) => (
  <Rating average={rating} showCounter={false} size="xxs" spacing="" />
)
export const DiscountFlag = (props: { discountBadgeText?: string }) => <ContentKit.DiscountFlag {...props} />
export const ProductConditionStamp = EmptyView as (props: { product: unknown; screen: string }) => null
