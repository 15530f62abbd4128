import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { Svg } from '../../design_kit'
import { BrandText } from '../text/BrandText'
import type { DeliveryAddress } from './OrderDetail'

/** The delivery address of an order. */
export function AddressLines({ address }: { address: DeliveryAddress }) {
  const joined = (between: string, ...parts: (string | undefined)[]) => parts.filter(Boolean).join(between)
  const lines = [
    joined(', ', address.address, address.number),
    joined(' - ', joined(', ', address.neighborhood, address.city), address.state),
    address.zipCode,
  ]
  return (
    <View style={row}>
      <Svg image="icon-map-reference" width={24} height={24} fill={BrandManager.colors.primary} />
      <View style={column}>
        {lines.map((line, place) => !!line && <BrandText key={place} content={line} style={text} />)}
      </View>
    </View>
  )
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12 }
const column: ViewStyle = { flex: 1, gap: 2 }
const text: TextStyle = { fontSize: 14, lineHeight: 19, color: '#333' }
