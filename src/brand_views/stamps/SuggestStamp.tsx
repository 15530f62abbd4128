/*
 * Decides in two steps whether to draw the brand's icon and word: the product must be in stock and
 * picked by this brand, and no weightier stamp may apply. Passing `priorityStamp` as false skips
 * the second step only.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { isYetToCome } from '../../core/formats'
import { Svg } from '../../design_kit'
import { Text } from '../Text'
import type { LabelledStampProps, StampedProduct } from './StampProps'

/** The brand's recommendation. Stamps of more weight, for used and not yet released products, come before it. */
export function SuggestStamp(props: SuggestStampProps) {
  // The empty product lets the checks below run without one; it has no stock, so nothing is drawn.
  const { product = {}, style, svgSize = 20, textStyle, priorityStamp = true } = props
  if (!isSuggested(product) || (priorityStamp && hasMoreImportantStamp(product))) return null
  const { lighterGray, primary } = BrandManager.colors
  return (
    <View style={[row, { backgroundColor: lighterGray }, style]}>
      <Svg image="icon-brand" fill={primary} width={svgSize} height={svgSize} />
      <Text style={[label, { fontSize: BrandManager.font.size.xs }, textStyle]}>Indica</Text>
    </View>
  )
}
type SuggestStampProps = LabelledStampProps & { priorityStamp?: boolean }

/**
 * The key carries the brand's name: for 'tekamar' it is `sl-tekamarindica`, so another brand's
 * pick doesn't count.
 */
const isSuggested = ({ stock, stamps }: StampedProduct) =>
  stock === 'true' && Boolean(stamps?.[`sl-${BrandManager.brandName}indica`])

/**
 * The date is examined only when there is one.
 */
const hasMoreImportantStamp = ({ conditions, launchingAt }: StampedProduct) =>
  Boolean(conditions?.includes('USED') || (launchingAt && isYetToCome(launchingAt)))

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 3,
  paddingHorizontal: 10,
  marginRight: 5,
  marginTop: 5,
}
const label: TextStyle = {
  fontWeight: 'bold',
  color: 'black',
  textAlign: 'center',
  paddingLeft: 5,
  paddingVertical: 3,
}
