import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { formatMoney } from '../../../core/formats'
import { Svg } from '../../../design_kit'
import type { CarouselItem } from './useCarouselItems'

/** What the brand's wallet gives back, or the price with the brand's card. */
export function WalletOrCardLine({ product }: { product: CarouselItem }) {
  const { bestPaymentOption, priceHeadline } = product
  const { name, cashback, price } = bestPaymentOption ?? {}
  if (name === 'IVU' && cashback?.value && cashback.rate)
    return (
      <Line icon="icon-ivu">
        com Ivu receba R$ {formatMoney(cashback.value)}
        <Text style={{ color: '#99e000' }}> ({cashback.rate}% de volta)</Text>
      </Line>
    )
  if (name === 'BRAND_CARD' && priceHeadline?.title && price)
    return (
      <Line icon="icon-brand-card">
        {priceHeadline.title} {formatMoney(price)}
      </Line>
    )
  return null
}

function Line({ icon, children }: { icon: string; children: React.ReactNode }) {
  return (
    <View style={line}>
      <Svg image={icon} width={16} height={16} fill="#888888" />
      <Text numberOfLines={3} style={text}>
        {children}
      </Text>
    </View>
  )
}

const line: ViewStyle = { flexDirection: 'row' }
/** Three lines fit into what the card has left. */
const text: TextStyle = { flex: 1, marginLeft: 4, fontSize: 11, lineHeight: 12, color: '#333333' }
