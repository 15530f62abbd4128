import { useState } from 'react'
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

/** Lets the customer choose which reviews come first. It starts with the first order, whichever the list came in. */
export function ReviewSortFilter({ productId, isLoading }: ReviewSortFilterProps) {
  const dispatch = usePageDispatch()
  const [chosen, setChosen] = useState(orders[0]?.value)
  async function choose(order: string) {
    setChosen(order)
    if (await dispatch(fetchReviews(productId, order))) return
    setChosen(chosen)
    tellRefusedStep()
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
          onSelect={(order) => void choose(String(order))}
        >
          {orders.map((option) => (
            <Option key={option.value} {...option} isSelected={option.value === chosen} />
          ))}
        </Select>
      )}
    </View>
  )
}
type ReviewSortFilterProps = { productId: string; isLoading?: boolean }

const box: ViewStyle = { minHeight: 42, justifyContent: 'center', marginHorizontal: 10 }
