import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { Svg } from '../../../design_kit'
import type { DealCell } from './DealItem'

/** What the customer gets back into the wallet. */
export function CashbackLine({ valueString, rateString }: NonNullable<DealCell['cashback']>) {
  if (!valueString || !rateString) return null
  return (
    <View style={line}>
      <Svg image="icon-ivu" width={16} height={16} />
      <Text style={value}>{valueString}</Text>
      <Text style={rate}>{rateString}</Text>
    </View>
  )
}

const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 4 }
const value: TextStyle = { fontSize: 13, color: '#666' }
const rate: TextStyle = { ...value, color: '#2e8b1f', fontWeight: 'bold' }
