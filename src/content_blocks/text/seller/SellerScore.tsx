/*
 * Draws a score twice in one row, as a number in a dark badge and as stars. The number isn't
 * rounded here, so 4.5 reads "4.5".
 */
import { View, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { RatingStars } from '../../parts/RatingStars'

export function SellerScore({ score }: { score: number }) {
  return (
    <View style={row}>
      <View style={badge}>
        <Text style={{ fontSize: 20, color: 'white' }}>{score}</Text>
      </View>
      <RatingStars rating={score} size={20} />
    </View>
  )
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', marginBottom: 12 }
const badge: ViewStyle = { marginRight: 12, padding: 6, borderRadius: 10, backgroundColor: '#4a4a4a' }
