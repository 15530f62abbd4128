/*
 * Lays a discount banner in layers over its parent: background, product column with percent signs,
 * white box with the discount, then two texts. Nearly every place is a percentage, and the root
 * fills its parent absolutely, so the parent must have a size of its own. Font sizes can't follow
 * percentages and go by the screen's width instead.
 */
import { Image, StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { raised } from '../../../platform/raised'
import { screenWidth } from '../../../platform/screenSize'
import type { DiscountContent } from './BannerItem'

/** A banner of a store's offer, composed of a product, its discount and two lines of text. */
export function DiscountBanner({ content }: { content: DiscountContent }) {
  // The percent sign is drawn apart in a smaller font, so one at the end of the discount is cut
  // off: both '30%' and '30' show as 30 with a single sign.
  const { image, title, subtitle, discount = '' } = content
  const width = screenWidth()
  // Two flags give three steps: at 360 both hold, at exactly 375 just isSmall, at 390 neither. The
  // big figure is then 24, 28 and 28, its sign 20, 20 and 22.
  const isSmall = width <= 375
  const isTiny = width < 375
  // These offsets count within the product column, not the whole banner.
  const signs: TextStyle[] = [
    { top: '3%', left: '10%', fontSize: isSmall ? 17 : 20 },
    { top: isTiny ? '20%' : '22%', right: '12%', fontSize: isSmall ? 12 : 14 },
    { bottom: '15%', left: '12%', fontSize: isSmall ? 10 : 12 },
  ]
  // Both places end at 79% of the width (60 + 19 and 62 + 17); a small screen gets the wider box
  // by starting it further left.
  const place: ViewStyle = isSmall ? { left: '60%', width: '19%' } : { left: '62%', width: '17%' }
  return (
    <View style={StyleSheet.absoluteFill}>
      <Image source={assets.menu_bannerKelmBg} style={[StyleSheet.absoluteFill, whole]} />
      <View style={product}>
        <Image source={{ uri: image }} resizeMode="cover" style={whole} />
        {signs.map((sign, index) => (
          <Text key={index} style={[white, { position: 'absolute' }, sign]}>
            %
          </Text>
        ))}
      </View>
      <View style={[box, place]}>
        <Text style={[red, { fontSize: isTiny ? 7 : 9 }]}>desconto de</Text>
        <Text style={[red, { fontSize: isTiny ? 24 : 28, fontWeight: '900' }]}>
          {discount.includes('%') ? discount.slice(0, -1) : discount}
          <Text style={{ fontSize: isSmall ? 20 : 22, fontWeight: 'bold' }}>%</Text>
        </Text>
      </View>
      <View style={description}>
        <Text numberOfLines={2} style={[white, { fontSize: isSmall ? 11 : 13 }]}>
          {title}
        </Text>
        <Text numberOfLines={2} style={[white, { fontSize: isSmall ? 9 : 11 }]}>
          {subtitle}
        </Text>
      </View>
    </View>
  )
}

const whole = { width: '100%', height: '100%' } as const
const white: TextStyle = { color: 'white', fontWeight: 'bold' }
const red: TextStyle = { color: '#e83a34', textAlign: 'center' }
/**
 * Ends at 62%, where the discount box begins on wider screens. On small ones the box is drawn
 * later and laps 2% over this column.
 */
const product: ViewStyle = { position: 'absolute', left: '39%', width: '23%', height: '100%' }
const box: ViewStyle = { position: 'absolute', top: '7%', backgroundColor: 'white', ...raised(2) }
/** Below the discount: a margin counts in parts of the width. */
const description: ViewStyle = { position: 'absolute', left: '63%', right: 8, marginTop: '15.5%' }
