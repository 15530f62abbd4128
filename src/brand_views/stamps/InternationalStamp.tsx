/*
 * Draws an icon and a word in the brand's colours, or nothing when the product is missing or not
 * marked as international. `svgSize` sets both sides of the icon, and `style` and `textStyle` come
 * last, so they can replace the defaults.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { Svg } from '../../design_kit'
import { Text } from '../Text'
import type { LabelledStampProps } from './StampProps'

/** Marks a product that is sold from abroad. */
export function InternationalStamp({ product, style, svgSize = 20, textStyle }: LabelledStampProps) {
  if (!product?.isInternationalProduct) return null
  const { lighterGray, darkGray, primary } = BrandManager.colors
  return (
    <View style={[row, { backgroundColor: lighterGray }, style]}>
      <Svg image="icon-airplane" fill={primary} width={svgSize} height={svgSize} />
      <Text style={[label, { color: darkGray }, textStyle]}>internacional</Text>
    </View>
  )
}

const row: ViewStyle = { width: 130, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }
const label: TextStyle = { fontSize: 14, marginLeft: 4 }
