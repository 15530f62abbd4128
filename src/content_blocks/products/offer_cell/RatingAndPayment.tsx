/*
 * Lays the rating and the best payment condition over the foot of the parent. The line is
 * positioned absolutely and takes no room in the layout, so the parent has to keep its foot free.
 * The option's name alone decides whether the condition and its icon are drawn; getCondition
 * supplies the words.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../../brand_views'
import type { ProductCellRecord } from '../../../core/api'
import { Svg } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import { RatingStars } from '../../parts/RatingStars'
import { getCondition } from './getCondition'

/** Rating and best payment condition of an offer. Without a rating the condition keeps its place. */
export function RatingAndPayment({ product }: { product: ProductCellRecord }) {
  // A rating of 0 counts as none here, so the condition then gets the wide margin of 105 instead
  // of 30.
  const { rating, bestPaymentOption } = product
  return (
    <View style={line}>
      <RatingStars rating={rating} size={12} />
      {bestPaymentOption?.name && (
        <View style={[condition, { marginLeft: rating ? 30 : 105 }]}>
          <PaymentIcon name={bestPaymentOption.name} />
          <ScalableText numberOfLines={1} style={[text, { marginLeft: screenWidth() < 350 ? 3 : 8 }]}>
            {getCondition(product)}
          </ScalableText>
        </View>
      )}
    </View>
  )
}

function PaymentIcon({ name }: { name: string }) {
  // Looks at own keys only, so that a name such as 'constructor' does not find something
  // inherited. Names without an entry get the credit card.
  const image = Object.hasOwn(icons, name) ? icons[name] : undefined
  return <Svg image={image ?? 'icon-credit-card'} width={18} height={14} />
}
const icons: Record<string, string> = { BPAY: 'ivu', BOLETO: 'icon-bank-slip' }

const line: ViewStyle = {
  position: 'absolute',
  bottom: 5,
  left: 25,
  right: 10,
  flexDirection: 'row',
  alignItems: 'center',
}
const condition: ViewStyle = { flex: 1, flexDirection: 'row', alignItems: 'center' }
const text: TextStyle = { flex: 1, fontSize: 11, color: '#666' }
