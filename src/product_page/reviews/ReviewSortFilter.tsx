import type { ViewStyle } from 'react-native'
import { tellRefusedStep } from '../../brand_views'
import { Loading, Option, Select, View } from '../../design_kit'
import { usePageDispatch } from '../store/usePageState'
import { fetchReviews } from './fetchReviews'

const orders = [
  { value: 'SubmissionTime:desc', label: 'avaliações mais recentes' },
  { value: 'SubmissionTime:asc', label: 'avaliações mais antigas' },
  { value: 'Rating:desc', label: 'avaliações mais positivas' },
  { value: 'Rating:asc', label: 'avaliações mais negativas' },
]

/** Lets the customer choose which reviews come first. */
export function ReviewSortFilter({ productId, order, isLoading }: ReviewSortFilterProps) {
  const dispatch = usePageDispatch()
  async function choose(wanted: string) {
    if (!(await dispatch(fetchReviews(productId, wanted)))) tellRefusedStep()
  }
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
          onSelect={(wanted) => void choose(String(wanted))}
        >
          {orders.map((option) => (
            <Option key={option.value} {...option} isSelected={option.value === order} />
          ))}
        </Select>
      )}
    </View>
  )
}
type ReviewSortFilterProps = {
  productId: string
  /** The current order of the reviews. */
  order?: string
  isLoading?: boolean
}

const box: ViewStyle = { minHeight: 42, justifyContent: 'center', marginHorizontal: 10 }
