import { navigate } from '../store/navigation'
import { usePageDispatch } from '../store/usePageState'
import { ArrowLinkRow } from '../shared/ArrowLinkRow'
import { BrandLabel } from '../shared/BrandLabel'
import { Panel } from '../shared/Panel'
import type { ShownReviews } from './ReviewsLook'

/** The first reviews on a product's page, with a link to all of them. */
export function FirstReviews({ productId, look, reviews, ...summary }: ShownReviews) {
  const dispatch = usePageDispatch()
  const { Summary, ReviewItem } = look
  return (
    <Panel>
      <Summary productId={productId} {...summary} />
      {reviews.slice(0, 3).map((review) => (
        <ReviewItem key={review.Id} productId={productId} review={review} />
      ))}
      <ArrowLinkRow
        separator={false}
        spacing={null}
        spacingTop="sm"
        spacingBottom="xs"
        onPress={() => dispatch(navigate('avaliacoes', { title: 'Avaliações', id: productId }))}
      >
        <BrandLabel>
          {summary.stats.TotalReviewCount === 1 ? 'Ver a avaliação completa' : 'Ver mais resenhas'}
        </BrandLabel>
      </ArrowLinkRow>
    </Panel>
  )
}
