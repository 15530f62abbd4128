/*
 * Stacks the parts of the banner from top to bottom: the heading, the featured offer, its
 * activation cell, the limit message and the strip of other offers. The activation cell has the
 * offer's code as its key, so another offer gets a fresh cell rather than the state of the one
 * before. The limit message shows only on the `kelm` screen, and the strip only where there are
 * other offers.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { OfferCellOLD } from '../activation/OfferCellOLD'
import type { KelmOfferRecord } from '../KelmOfferRecord'
import { FeaturedOffer } from './FeaturedOffer'
import { OtherOffers } from './OtherOffers'

/** The green banner of an offer of the stores: what it is, its activation, and ways to others. */
export function KelmOfferBannerView({
  featuredOffer: offer,
  otherOffers = [],
  screen,
}: KelmOfferBannerProps) {
  const { size } = BrandManager.font
  // Without a price, or with a price of 0, the whole banner is left out. The check also narrows
  // `priceTo` to a number, as FeaturedOffer requires.
  if (!offer?.priceTo) return null
  return (
    <View style={ground}>
      <View style={{ padding: 14 }}>
        <View style={pill}>
          <Text accessibilityRole="header" style={[white, { fontSize: size.xl, fontWeight: 'bold' }]}>
            aqui tem desconto
          </Text>
        </View>
        <Text style={[white, { fontSize: size.md }]}>desconto nas lojas físicas, ative as ofertas!</Text>
      </View>
      <FeaturedOffer offer={offer} priceTo={offer.priceTo} screen={screen} />
      <View style={{ paddingVertical: 8, paddingHorizontal: 14 }}>
        <OfferCellOLD key={offer.code} offer={offer} screen={screen} variant="kelmBanner" />
      </View>
      {screen === 'kelm' && !!offer.limitMessage && (
        <Text style={[white, limit, { fontSize: size.xs }]}>{offer.limitMessage.toLowerCase()}</Text>
      )}
      {otherOffers.length > 0 && <OtherOffers offers={otherOffers} screen={screen} />}
    </View>
  )
}
type KelmOfferBannerProps = {
  featuredOffer?: KelmOfferRecord
  otherOffers?: KelmOfferRecord[]
  screen: string
}

const ground: ViewStyle = { borderRadius: 3, backgroundColor: '#73b22d' }
const white: TextStyle = { color: 'white' }
/**
 * `flex-start` keeps the pill as wide as its text; otherwise it would stretch across the banner.
 */
const pill: ViewStyle = {
  alignSelf: 'flex-start',
  marginBottom: 6,
  paddingVertical: 4,
  paddingHorizontal: 12,
  borderRadius: 20,
  backgroundColor: '#5a8d20',
}
const limit: TextStyle = { textAlign: 'center', paddingHorizontal: 14, paddingBottom: 12 }
