import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandText } from '../text/BrandText'
import type { PaymentMethod } from './OrderDetail'
import { PaymentIcon } from './PaymentIcon'

/** One of an order's payments. */
export function PaymentLine({ method }: { method: PaymentMethod }) {
  const { image, description, typePayment, pixId } = method
  const line = [description, typePayment].filter(Boolean).join(' ')
  const lines = pixId ? [typePayment, `~${pixId}~`, description] : [line]
  return (
    <View style={row}>
      <PaymentIcon image={image} />
      <View style={column}>
        {lines.map((line, place) => (
          <BrandText key={place} content={line} style={text} />
        ))}
      </View>
    </View>
  )
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12 }
const column: ViewStyle = { flex: 1, gap: 2 }
const text: TextStyle = { fontSize: 14, lineHeight: 19, color: '#333' }
