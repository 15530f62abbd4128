import { tellRefusedStep } from '../../brand_views'
import { Button } from '../../design_kit'
import { usePageDispatch } from '../store/usePageState'
import { Panel } from '../shared/Panel'
import { fetchMoreReviews } from './fetchReviews'
import { ReviewSortFilter } from './ReviewSortFilter'
import type { ShownReviews } from './ReviewsLook'

/** All loaded reviews in the chosen order, with a button that loads more. */
export function AllReviews({ productId, look, reviews, stats, order, isLoading }: AllReviewsProps) {
  const dispatch = usePageDispatch()
  const { Head, ReviewItem, moreText } = look
  const { TotalReviewCount = 0 } = stats
  return (
    <>
      {Head && <Head productId={productId} stats={stats} />}
      <ReviewSortFilter productId={productId} order={order} isLoading={isLoading} />
      <Panel>
        {reviews.map((review) => (
          <ReviewItem key={review.Id} productId={productId} review={review} />
        ))}
        {TotalReviewCount > reviews.length && (
          <Button
            value={moreText}
            loading={isLoading}
            onPress={() => dispatch(fetchMoreReviews(productId)).catch(tellRefusedStep)}
            style={{ marginTop: 15 }}
          />
        )}
      </Panel>
    </>
  )
}
type AllReviewsProps = ShownReviews & { order?: string; isLoading?: boolean }
