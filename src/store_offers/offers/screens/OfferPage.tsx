/*
 * Lays out one offer in two parts: a column that scrolls, with the discount, picture, prices,
 * instructions and links, and a foot with the activation. The foot is a sibling of the scroll
 * view, not its last child, so it stays in sight however long the column grows. The page keeps no
 * state: what it shows comes from the offer, and what its links do comes from useOfferLinks.
 */
import { Image, ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Separator, Svg } from '../../../design_kit'
import { raised } from '../../../platform/raised'
import { screenWidth } from '../../../platform/screenSize'
import { OfferCellOLD } from '../activation/OfferCellOLD'
import { OfferPrices } from '../cards/OfferPrices'
import type { KelmOfferRecord } from '../KelmOfferRecord'
import { ArrowTouchable } from './ArrowTouchable'
import { HowToUse } from './HowToUse'
import { useOfferLinks } from './useOfferLinks'

/** Everything about an offer, over a foot with its activation. */
export function OfferPage({ offer, hidesMore }: { offer: KelmOfferRecord; hidesMore: boolean }) {
  const { size } = BrandManager.font
  // handleNearestStore serves both HowToUse and the link further down, so the two log the same
  // event and lead to the same place.
  const { handleNearestStore, handleMoreOffers, handleSeeRules } = useOfferLinks()
  // A function that returns elements, not a component. Defined as a component in here, it would be
  // a new type on each render, and React would mount the links anew every time.
  const link = (text: string, onPress: () => void) => (
    <ArrowTouchable onPress={onPress}>
      <Text style={{ color: '#333' }}>{text}</Text>
    </ArrowTouchable>
  )
  // The picture is a square of half the screen's width, 200 by 200 on a screen 400 wide, and
  // "contain" fits it in without cropping. hidesMore takes away only the link to more offers; the
  // other two stay. An empty limit message counts as none, so its margin takes no room in the
  // foot.
  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      <ScrollView contentContainerStyle={{ padding: 12, paddingBottom: 20 }}>
        <View style={header}>
          <View style={[box, { backgroundColor: green }]}>
            <Svg image="icon-arrow-discount" width={12} height={22} fill="white" />
            <Text style={[bold, { color: 'white', fontSize: size.md }]}>{offer.totalDiscount}</Text>
          </View>
          <View style={[box, { backgroundColor: BrandManager.colors.lighterGray }]}>
            <Text style={[bold, { color: green }]}>{offer.endDate}</Text>
          </View>
        </View>
        <Image
          source={{ uri: offer.image }}
          accessibilityLabel={offer.description}
          resizeMode="contain"
          style={{
            width: screenWidth() / 2,
            height: screenWidth() / 2,
            alignSelf: 'center',
            marginVertical: 10,
          }}
        />
        <OfferPrices
          offer={offer}
          now={{ fontSize: size.lg }}
          before={{ fontSize: size.xs }}
          discount={{ fontSize: size.lg, color: BrandManager.colors.primary }}
          style={{ marginTop: 12, marginBottom: 6 }}
        />
        <Text numberOfLines={2} style={{ color: '#666' }}>
          {offer.description}
        </Text>
        <HowToUse onFindStore={handleNearestStore} />
        <Separator spacing={null} />
        {link('encontre a loja mais próxima de você!', handleNearestStore)}
        {!hidesMore && link('veja mais ofertas', handleMoreOffers)}
        {link('veja todas as regras', handleSeeRules)}
      </ScrollView>
      <View style={foot}>
        {!!offer.limitMessage && <Text style={{ margin: 10, fontSize: size.xs }}>{offer.limitMessage}</Text>}
        <OfferCellOLD offer={offer} screen="product" variant="productPage" />
      </View>
    </View>
  )
}

/**
 * The same for each brand, unlike the primary colour and the font sizes, which come from
 * BrandManager.
 */
const green = '#73b22d'
const bold: TextStyle = { fontWeight: 'bold' }
const header: ViewStyle = { flexDirection: 'row', justifyContent: 'center' }
const box: ViewStyle = {
  height: 30,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 4,
  paddingHorizontal: 10,
}
const foot: ViewStyle = { padding: 12, alignItems: 'center', backgroundColor: 'white', ...raised(18) }
