import { Image, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { textsOf, type BlockProps } from '../../../content_engine'
import { extraParams, useOpener } from '../../../core/links'
import { useLoad } from '../../../core/loading'
import { Svg } from '../../../design_kit'
import { LinkArea } from '../../parts/LinkArea'
import { ElevatedCard } from '../ElevatedCard'
import { fetchOfferSummary } from './offerSummary'
import { OfferText } from './OfferText'
import { textScale } from './textScale'

/** An offer as a tall picture with the product's name and price, and a link at its foot. */
export function ImageCard({ componentData, style }: ImageCardProps) {
  const {
    productId = '',
    image,
    textColor,
    linkUrl,
    footerTitle,
    footerLinkUrl,
    ...colours
  } = textsOf(componentData)
  const { backgroundColor = '#d7181c', footerBackgroundColor, footerColor } = colours
  const openTarget = useOpener()
  const { state } = useLoad(productId, () => fetchOfferSummary(productId))
  const offer = state.status === 'ready' ? state.data : undefined
  const leadTo = (deeplink?: string) =>
    deeplink ? () => openTarget({ deeplink }, extraParams(componentData)) : undefined
  return (
    <ElevatedCard style={[{ backgroundColor }, style]}>
      <LinkArea onPress={leadTo(linkUrl)}>
        <Image source={{ uri: image }} resizeMode="stretch" style={picture} />
        <OfferText offer={offer} busyColour={textColor} />
      </LinkArea>
      <LinkArea
        onPress={leadTo(footerLinkUrl)}
        accessibilityLabel={[footerTitle, offer?.name].filter(Boolean).join(': ')}
        style={[footer, { backgroundColor: footerBackgroundColor }]}
      >
        <Text style={[footerText, { fontSize: 18 * textScale(), color: footerColor }]}>{footerTitle}</Text>
        <Svg image="icon-arrow-carousel" width={14} height={14} fill="white" rotate={-90} />
      </LinkArea>
    </ElevatedCard>
  )
}
type ImageCardProps = BlockProps & { style?: StyleProp<ViewStyle> }

const picture: ImageStyle = { width: '100%', aspectRatio: 0.75, borderRadius: 4 }
const footer: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  width: '100%',
  height: 60,
  paddingHorizontal: 12,
  borderBottomLeftRadius: 5,
  borderBottomRightRadius: 5,
}
const footerText: TextStyle = { flexShrink: 1, fontWeight: 'bold' }
