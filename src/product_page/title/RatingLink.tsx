/*
 * Turns the product's rating into a link to its reviews, and shows nothing without rating figures.
 */
import { Rating, Touchable } from '../../design_kit'
import { navigate } from '../store/navigation'
import { useReviews } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { useSettledPress } from '../shared/useSettledPress'

/** The product's rating. A tap opens its reviews. */
export function RatingLink({ productId }: { productId: string }) {
  const dispatch = usePageDispatch()
  // The fallback object keeps the destructuring from throwing when there are no reviews; `stats`
  // is then undefined and the link is left out.
  const { stats } = useReviews(productId) ?? {}
  const open = useSettledPress(
    () => dispatch(navigate('avaliacoes', { title: 'Avaliações', id: productId })),
    500,
  )
  if (!stats) return null
  return (
    <Touchable accessibilityLabel="Ver avaliações" onPress={open}>
      <Rating size="xs" quantity={stats.TotalReviewCount} average={stats.AverageOverallRating} />
    </Touchable>
  )
}
