/*
 * Draws the offer of the day as a card: a header, a body that opens the product, and a foot to all
 * offers if leadsOn asks for it. The product supplies what is shown, while the offer supplies the
 * campaign for the press and, through useDayEnd, the end that the countdown runs to. Body and foot
 * leave through the same opener.
 */
import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { CardFooterAction, linesOfName, Text } from '../../brand_views'
import { type BlockConfigs } from '../../content_engine'
import type { ProductCellRecord } from '../../core/api'
import { BrandManager, type BrandKey } from '../../core/brand'
import { getDailyOfferTitle } from '../../core/formats'
import { openers, useOpener } from '../../core/links'
import { Touchable } from '../../design_kit'
import { screenWidth } from '../../platform/screenSize'
import { BadgePicture } from '../parts/BadgePicture'
import { BrandSlot } from '../parts/BrandSlot'
import { DiscountFlag } from '../parts/DiscountFlag'
import { struckThrough } from '../parts/PriceBlock'
import { ProductPicture } from '../parts/ProductPicture'
import { Countdown } from '../text/Countdown'
import type { DailyOffer } from './HomeOffers'
import { useDayEnd } from './useDayEnd'

/** The offer of the day, until midnight. */
export function DailyOfferCard({ offer, product, configs, leadsOn }: DailyOfferCardProps) {
  const open = useOpener(configs)
  // The end belongs to the offer object, not to its content. A card first drawn at 23:59:50 counts
  // ten seconds and then stays over, however often it is redrawn, until a different object arrives
  // and gets the midnight that follows.
  const end = useDayEnd(offer)
  const { size } = BrandManager.font
  // This brand goes into the links. The header's title and badge, like the colours and font sizes,
  // follow BrandManager, so the two can differ when the configs name a brand of their own.
  const brand = configs?.brand ?? BrandManager.brand
  // The picture is square: a screen 360 wide gives 160, and from 450 on the limit of 200 holds.
  const side = Math.min(screenWidth() / 2.25, 200)
  const { prodId, image, name, price, priceFrom, discountBadgeText, badgeImage } = product
  // Kept as a function and handed to the opener as `leave`, so that nothing opens while the card
  // is being drawn.
  const openAll = () => openers.openDailyOfferDeeplink({ props: { configs } }, brand)
  return (
    <View>
      <View style={header}>
        <Text accessibilityRole="header" numberOfLines={2} style={[title, { fontSize: size.xxxl }]}>
          {getDailyOfferTitle(BrandManager.brand)}
        </Text>
        {hasBadge[BrandManager.brand] && (
          <Image source={assets.menu_dailyOfferBadge} resizeMode="contain" style={badge} />
        )}
      </View>
      <Touchable onPress={() => open({ product: prodId, brand }, offer.extraParams?.[0] ?? undefined)}>
        <View style={pictureArea}>
          <ProductPicture image={image} style={{ width: side, height: side }} />
          <DiscountFlag discountBadgeText={discountBadgeText} type="cardOfertaDoDia" style={corner} />
        </View>
        <View style={texts}>
          <BrandSlot name="FirstLine" product={product} />
          <Text numberOfLines={linesOfName()} style={{ fontSize: size.md, color: 'black' }}>
            {name}
          </Text>
          <View style={row}>
            <View style={prices}>
              <BrandSlot name="BeforePrice" product={product} />
              <Text style={[bold, { fontSize: size.lg }]}>{price}</Text>
              {priceFrom && (
                <Text style={[struckThrough, { fontSize: size.sm, color: BrandManager.colors.darkGray }]}>
                  {priceFrom}
                </Text>
              )}
            </View>
            <Countdown finalDate={end} />
          </View>
          <BrandSlot name="LastLine" product={product} style={{ marginTop: 10 }} />
        </View>
        <BadgePicture badgeImage={badgeImage} size={70} style={{ top: 20, left: 20 }} />
      </Touchable>
      {leadsOn && <CardFooterAction title="ver todas as ofertas" onPress={() => open({ leave: openAll })} />}
    </View>
  )
}
type DailyOfferCardProps = {
  /**
   * Pass the same object on for as long as the offer is the same; a fresh copy restarts the
   * countdown for another day.
   */
  offer: DailyOffer
  product: ProductCellRecord
  configs?: BlockConfigs
  /** Whether its foot leads to all offers. */
  leadsOn: boolean
}

const header: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 75,
  paddingHorizontal: 24,
  borderTopLeftRadius: 4,
  borderTopRightRadius: 4,
  backgroundColor: '#f4f4f4',
}
const bold: TextStyle = { fontWeight: 'bold', color: 'black' }
const title: TextStyle = { ...bold, flex: 1 }
/**
 * As tall as the header, so the picture can use its full height.
 */
const badge: ImageStyle = { width: 110, height: 75 }
const pictureArea: ViewStyle = { alignItems: 'center', marginTop: 24, marginHorizontal: 24 }
/**
 * Out of the flow, so the flag doesn't push the centred picture aside.
 */
const corner: ViewStyle = { position: 'absolute', top: 0, right: 0 }
const texts: ViewStyle = { padding: 24 }
/**
 * Prices and countdown share a line where they fit; otherwise the countdown wraps below instead of
 * being squeezed.
 */
const row: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  columnGap: 12,
  marginTop: 4,
}
const prices: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 }
/**
 * Keyed by BrandKey, so a new brand doesn't compile until someone decides on its badge.
 */
const hasBadge: Record<BrandKey, boolean> = { ovra: true, teka: true, pilo: true, vrun: false }
