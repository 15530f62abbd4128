/*
 * Draws a row of square tiles, one for each offer handed in and a last one that leads to the full
 * list. A press logs its event and then opens a deep link. The React keys join the index and the
 * code, so the same offer may come from two categories without a clash.
 */
import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { DiscountBadge, Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { useOpener } from '../../../core/links'
import { NativeBridge } from '../../../core/shell'
import { Svg, Touchable } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import type { KelmOfferRecord } from '../KelmOfferRecord'
import { allOffersLink, oneOfManyLink } from '../offerLinks'

/** A few more offers at the banner's foot, and the way to all of them. */
export function OtherOffers({ offers, screen }: { offers: KelmOfferRecord[]; screen: string }) {
  const open = useOpener()
  // Each side is 18% of the screen's width: 64.8 on one 360 wide. With the three others that
  // KelmOffer passes at most, four tiles take 72%, and `space-around` shares out what is left; a
  // fifth would bring them to 90%.
  const tile: ViewStyle = { ...white, width: screenWidth() * 0.18, height: screenWidth() * 0.18 }
  function openOffer(code: string) {
    NativeBridge.Analytics.logEvent('KELM_OFFER_BANNER_OPEN_OTHER_OFFER', { screen })
    open({ deeplink: oneOfManyLink(code) })
  }
  function openAll() {
    NativeBridge.Analytics.logEvent('KELM_OFFER_BANNER_SEE_MORE', {})
    open({ deeplink: allOffersLink })
  }
  return (
    <View style={strip}>
      {offers.map(({ code, description, image, totalDiscount }, index) => (
        <Touchable
          key={`${index} ${code}`}
          accessibilityLabel={description}
          onPress={() => openOffer(code)}
          style={tile}
        >
          <Image source={{ uri: image }} resizeMode="contain" style={picture} />
          <DiscountBadge text={totalDiscount} colour="#73b22d" />
        </Touchable>
      ))}
      <Touchable onPress={openAll} style={[tile, { padding: 2 }]}>
        <Svg image="icon-plus" width={12} height={12} fill="#666666" />
        <Text style={[all, { fontSize: BrandManager.font.size.xs }]}>ver todos</Text>
      </Touchable>
    </View>
  )
}

/**
 * The lower corners repeat the radius of the banner, which doesn't clip what it holds; square ones
 * would stick out at its foot.
 */
const strip: ViewStyle = {
  flexDirection: 'row',
  justifyContent: 'space-around',
  paddingVertical: 12,
  borderBottomLeftRadius: 3,
  borderBottomRightRadius: 3,
  backgroundColor: '#5a8d20',
}
const white: ViewStyle = {
  padding: 8,
  borderRadius: 3,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'white',
  overflow: 'hidden',
}
const picture: ImageStyle = { width: '100%', height: '100%' }
const all: TextStyle = { marginTop: 6, color: '#666', textAlign: 'center' }
