/*
 * Asks wowFooter for the line that suits the type and draws its icon, a grey text and a green
 * addition, each only if present. Where wowFooter has nothing to say, no view is drawn, so the
 * column above gets no empty gap.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { Svg } from '../../../design_kit'
import type { WowOfferLineProps } from './WowOfferHeader'
import { wowFooter } from './wowOffer'

/** The condition of an offer, in a line under its price. */
export function WowOfferFooter({ featuredOfferType, product }: WowOfferLineProps) {
  const content = wowFooter(featuredOfferType, product)
  if (!content) return null
  const { icon, text, more } = content
  return (
    <View style={line}>
      {icon && <Svg image={icon} fill="#999" width={16} height={16} />}
      {text && <Text style={grey}>{text}</Text>}
      {more && <Text style={green}>{more}</Text>}
    </View>
  )
}

const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 4 }
const grey: TextStyle = { fontSize: 13, color: '#666' }
/**
 * The colour comes after the spread, so it replaces the grey one and keeps the size.
 */
const green: TextStyle = { ...grey, color: '#2e8b1f' }
