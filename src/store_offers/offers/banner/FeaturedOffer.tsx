/*
 * Lays out the featured offer as one large touch target, with the picture and a tilted badge on
 * the left and the description and prices on the right. A press logs the event with the screen's
 * name and then opens the offer's deep link, built from its code. The former price is drawn only
 * where it is neither missing nor zero. A description that is missing or empty drops out of the
 * accessibility label, so no stray comma is left there.
 */
import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { formatMoney } from '../../../core/formats'
import { useOpener } from '../../../core/links'
import { Touchable } from '../../../design_kit'
import { NativeBridge } from '../../../core/shell'
import { screenWidth } from '../../../platform/screenSize'
import type { KelmOfferRecord } from '../KelmOfferRecord'
import { offerLink } from '../offerLinks'
import { BigPrice } from './BigPrice'

/** What the banner offers; a press opens its page. */
export function FeaturedOffer({ offer, priceTo, screen }: FeaturedOfferProps) {
  const { code, image, description, priceFrom } = offer
  const { size } = BrandManager.font
  const open = useOpener()
  function press() {
    NativeBridge.Analytics.logEvent('KELM_OFFER_BANNER_OPEN_OFFER', { screen })
    open({ deeplink: offerLink(code) })
  }
  return (
    <Touchable
      accessibilityLabel={[description, `R$ ${formatMoney(priceTo)}`].filter(Boolean).join(', ')}
      onPress={press}
      style={row}
    >
      <View style={frame}>
        <Image source={{ uri: image }} resizeMode="contain" style={picture} />
        <View style={badge}>
          <Text style={[white, { fontSize: size.md, lineHeight: 17 }]}>só</Text>
          <Text style={[white, { fontSize: size.md, lineHeight: 17, fontWeight: 'bold' }]}>hoje</Text>
        </View>
      </View>
      <View style={terms}>
        <Text numberOfLines={2} style={[white, { fontSize: size.lg }]}>
          {description}
        </Text>
        {!!priceFrom && <Text style={[white, struck]}>{`R$ ${formatMoney(priceFrom)}`}</Text>}
        <BigPrice amount={priceTo} room={besidePicture()} />
      </View>
    </Touchable>
  )
}
/**
 * `priceTo` is a plain number here: KelmOfferBannerView passes it on after ruling out a missing or
 * zero price.
 */
type FeaturedOfferProps = { offer: KelmOfferRecord; priceTo: number; screen: string }

/** The width left beside the picture. */
const besidePicture = () => (screenWidth() - 2 * (12 + 14)) * 0.55 - 20

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14 }
/**
 * `besidePicture` repeats these numbers, 55% for what 45% leaves and 20 for the margin, so change
 * them together. On a screen 360 wide it gives (360 - 52) * 0.55 - 20 = 149.4; a price of three
 * digits needs 179.76 at full size and is scaled to about 0.83.
 */
const frame: ViewStyle = { width: '45%', aspectRatio: 1, marginRight: 20 }
const picture: ImageStyle = { width: '100%', height: '100%', borderRadius: 3, backgroundColor: 'white' }
const badge: ViewStyle = {
  position: 'absolute',
  top: -8,
  right: -8,
  width: '38%',
  aspectRatio: 1,
  borderRadius: 100,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#e60015',
  transform: [{ rotate: '-15deg' }],
}
const terms: ViewStyle = { flex: 1, minHeight: 130, justifyContent: 'center' }
const white: TextStyle = { color: 'white' }
const struck: TextStyle = { fontSize: 15, marginTop: 4, textDecorationLine: 'line-through' }
