import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { formatNumber } from '../../../core/formats'
import { useHotsiteState } from '../state/HotsitePageContext'
import { SuggestionLine } from './SuggestionLine'

/** How many products there are, after the term that the search put right. */
export function ResultSummary() {
  const total = useHotsiteState((state) => state.lastProductsRequestTotal)
  return (
    <View style={ground}>
      <SuggestionLine />
      <Text style={count}>
        {total === 1 ? '1 resultado encontrado' : `${formatNumber(total)} resultados encontrados`}
      </Text>
    </View>
  )
}

const ground: ViewStyle = { backgroundColor: 'white' }
const count: TextStyle = { padding: 12, fontSize: 13, color: '#666' }
