/*
 * Turns a product's condition codes into a row of coloured pills. An international product gets a
 * list of that single code in place of its own conditions; each code is then looked up in a fixed
 * table. No product or no conditions leaves the row empty.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../Text'
import type { StampProps } from './StampProps'

const badges: Record<string, { label: string; color: string }> = {
  NEW: { label: 'NOVO', color: '#4D1D78' },
  USED: { label: 'USADO', color: '#8FCB5D' },
  REWRAPPED: { label: 'REEMBALADO', color: '#E86898' },
  INTERNATIONAL: { label: 'INTERNACIONAL', color: '#7D99E3' },
}
const unknown = { label: '', color: 'white' }

/** The conditions in which a product is on offer; one sold from abroad shows just that. */
export function ConditionBadges({ product, style }: StampProps) {
  const conditions = product?.isInternationalProduct ? ['INTERNATIONAL'] : (product?.conditions ?? [])
  return (
    <View style={[{ flexDirection: 'row' }, style]}>
      {conditions.map((condition, index) => {
        // `Object.hasOwn` keeps a code such as 'constructor' from finding a member that the table
        // inherits. A code without an entry gets a white pill with no label.
        const { label, color } = (Object.hasOwn(badges, condition) && badges[condition]) || unknown
        return (
          <View key={condition} style={[pill, { backgroundColor: color, marginLeft: index ? 5 : 0 }]}>
            <Text style={text}>{label}</Text>
          </View>
        )
      })}
    </View>
  )
}

const pill: ViewStyle = { height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' }
const text: TextStyle = { marginHorizontal: 6, fontSize: 8, fontWeight: 'bold', color: 'white' }
