/*
 * Draws the words and colour that wowHeader finds for the type, with the icon after the text, so
 * that a sentence can end in the icon.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { Svg } from '../../../design_kit'
import type { DealCell } from './DealItem'
import { wowHeader } from './wowOffer'

/** The strip over an offer that says what makes it one. */
export function WowOfferHeader({ featuredOfferType, product }: WowOfferLineProps) {
  const { colour, text, icon, size } = wowHeader(featuredOfferType, product)
  return (
    <View style={[strip, { backgroundColor: colour }]}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={words}>
        {text}
      </Text>
      {icon && <Svg image={icon} fill="white" width={size} height={size} />}
    </View>
  )
}
/**
 * The type is required here, for the footer too, so WowOfferCell checks that it has one before
 * drawing either.
 */
export type WowOfferLineProps = { featuredOfferType: string; product: DealCell }

/**
 * An icon may be taller than the strip: one of 60, centred in 40, loses 10 at the top and 10 at
 * the bottom through the hidden overflow.
 */
const strip: ViewStyle = {
  height: 40,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 6,
  paddingHorizontal: 12,
  overflow: 'hidden',
}
const words: TextStyle = { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: 'white' }
