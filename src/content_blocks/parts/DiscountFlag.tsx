/*
 * Turns a discount text into a small coloured flag. discountOf decides what it says: "15%" appears
 * as it is with an arrow, "3%" becomes "baixou" without one, and an empty text or "0%" draws no
 * flag. The running brand sets colour, corners and arrow, while `type` sets the size.
 */
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager, type BrandKey } from '../../core/brand'
import { Svg } from '../../design_kit'
import { discountOf } from './discountOf'

/** A flag with the discount on a product; "cardOfertaDoDia" is the larger one of the offer of the day. */
export function DiscountFlag({ discountBadgeText, type, style }: DiscountFlagProps) {
  const discount = discountOf(discountBadgeText)
  if (!discount) return null
  const { label, isPercentage } = discount
  // `arrow` is set only for pilo, which writes it as text before the label; the other brands get
  // the icon instead.
  const { color, corner, arrow } = looks[BrandManager.brand]
  const isLarge = type === 'cardOfertaDoDia'
  const { size } = BrandManager.font
  const side = isLarge ? 14 : 10
  return (
    <View
      style={[row, isLarge ? large : { padding: 4, borderRadius: corner }, { backgroundColor: color }, style]}
    >
      {isPercentage && !arrow && <Svg image="icon-arrow-discount" width={side} height={side} fill="white" />}
      <Text style={[text, isLarge ? { fontSize: size.lg, fontWeight: 'bold' } : { fontSize: size.xs }]}>
        {isPercentage && arrow}
        {label}
      </Text>
    </View>
  )
}
type DiscountFlagProps = {
  discountBadgeText?: string | null
  type?: 'cardOfertaDoDia'
  style?: StyleProp<ViewStyle>
}

/** A brand with an arrow of its own writes it into the text. */
const looks: Record<BrandKey, { color: string; corner: number; arrow?: string }> = {
  ovra: { color: '#00a826', corner: 0 },
  teka: { color: '#25D00A', corner: 5 },
  pilo: { color: '#7ED321', corner: 5, arrow: '▼ ' },
  vrun: { color: '#8FCB5D', corner: 0 },
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' }
/**
 * Takes the place of the brand's corner radius: the large flag is rounded on its left side only,
 * whatever the brand.
 */
const large: ViewStyle = { padding: 6, borderTopLeftRadius: 5, borderBottomLeftRadius: 5 }
const text: TextStyle = { color: 'white', paddingLeft: 3 }
