/*
 * Draws a strip 40 high with an optional white icon and one line of text. It decides nothing
 * itself: featuredOffer picks the colour, icon and words from the type, the given text, the
 * product and the published component.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { Svg } from '../../../design_kit'
import type { DealCellProps } from './DealCellProps'
import { featuredOffer } from './featuredOffer'

/** The coloured strip over an offer that names the kind of deal. */
export function FeaturedOfferHeader(props: FeaturedOfferHeaderProps) {
  const { featuredOfferType, featuredOfferText, product, component } = props
  const { colour, icon, text } = featuredOffer(featuredOfferType, featuredOfferText, product, component)
  return (
    <View style={[strip, { backgroundColor: colour }]}>
      {icon && <Svg image={icon} fill="white" width={25} height={25} />}
      <Text numberOfLines={1} adjustsFontSizeToFit style={words}>
        {text}
      </Text>
    </View>
  )
}
type FeaturedOfferHeaderProps = Pick<
  DealCellProps,
  'featuredOfferType' | 'featuredOfferText' | 'product' | 'component'
>

const strip: ViewStyle = {
  height: 40,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  paddingHorizontal: 12,
}
/**
 * flexShrink lets a long text narrow to the room beside the icon, and adjustsFontSizeToFit then
 * shrinks the letters to keep it on one line.
 */
const words: TextStyle = { flexShrink: 1, color: 'white', fontWeight: 'bold', fontSize: 18 }
