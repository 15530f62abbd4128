import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { Loading } from '../../../design_kit'
import type { OfferSummary } from './offerSummary'
import { textScale } from './textScale'

/** An offer's name and price, laid over the top of its picture. */
export function OfferText({ offer, busyColour }: { offer?: OfferSummary; busyColour?: string }) {
  const scale = textScale()
  if (!offer)
    return (
      <View style={top}>
        <Loading color={busyColour} />
      </View>
    )
  const { name, integer = '', cents } = offer
  // A long price is smaller, for the picture may fill half a screen.
  const size = Math.min(28, 140 / integer.length) * scale
  return (
    <View style={top}>
      <Text numberOfLines={2} style={[white, { fontSize: 10 * scale }]}>
        {name}
      </Text>
      {integer && cents && (
        <View style={price}>
          <Text style={[bold, { fontSize: 14, marginTop: 8 * scale }]}>R$ </Text>
          <Text style={[bold, { fontSize: size }]}>{integer}</Text>
          <Text style={[bold, { fontSize: size / 2, marginBottom: size / 3.5 }]}>,{cents}</Text>
        </View>
      )}
    </View>
  )
}

const top: ViewStyle = { position: 'absolute', top: 10, left: 12, right: 12 }
const price: ViewStyle = { flexDirection: 'row', alignItems: 'center' }
const white: TextStyle = { color: 'white' }
const bold: TextStyle = { color: 'white', fontWeight: 'bold' }
