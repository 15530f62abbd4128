/*
 * Offers four orders for the reviews and dispatches a new fetch when one is picked. It keeps no
 * choice itself: the marked option follows the order property, and a spinner replaces the selector
 * while isLoading is set.
 */
import type { ViewStyle } from 'react-native'
import { Loading, Option, Select, View } from '../../../design_kit'
import { fetchReviews } from '../../store/actions/reviews'
import { usePageDispatch } from '../../store/usePageState'

/**
 * Each value names a field and a direction and is passed to fetchReviews as it stands. The same
 * string must come back as the order for the option to be marked.
 */
const orders = [
  { value: 'SubmissionTime:desc', label: 'avaliações mais recentes' },
  { value: 'SubmissionTime:asc', label: 'avaliações mais antigas' },
  { value: 'Rating:desc', label: 'avaliações mais positivas' },
  { value: 'Rating:asc', label: 'avaliações mais negativas' },
]

/** Lets the customer choose which reviews come first. */
export function ReviewSortFilter({ productId, order, isLoading }: ReviewSortFilterProps) {
  const dispatch = usePageDispatch()
  return (
    <View style={box}>
      {isLoading ? (
        <Loading variant="primary" />
      ) : (
        <Select
          mode="custom"
          placeholderText="Filtro de Avaliações"
          hint={null}
          spacing={null}
          onSelect={(wanted) => void dispatch(fetchReviews(productId, String(wanted)))}
        >
          {orders.map((option) => (
            <Option key={option.value} {...option} isSelected={option.value === order} />
          ))}
        </Select>
      )}
    </View>
  )
}
/**
 * Without an order no option is marked as selected.
 */
type ReviewSortFilterProps = { productId: string; order?: string; isLoading?: boolean }

/**
 * The minimum height limits how much the page jumps when the spinner and the selector change
 * places.
 */
const box: ViewStyle = { minHeight: 42, justifyContent: 'center', marginHorizontal: 10 }
