import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { formatNumber } from '../../core/formats'
import { PushButton, type PushButtonLook } from '../../design_kit'
import { raised } from '../../platform/raised'

/** How many products the choice finds, and the way to them. */
export function FilterDoneButton({ totalFilteredProducts: total, color, onPress }: FilterDoneButtonProps) {
  return (
    <View style={bar}>
      <View style={{ flex: 1 }}>
        <Text style={total ? count : none}>{formatNumber(total) || 'Nenhum produto encontrado'}</Text>
        {total > 0 && (
          <Text style={label}>{total === 1 ? 'produto encontrado' : 'produtos encontrados'}</Text>
        )}
      </View>
      <PushButton
        look={look}
        label={total === 1 ? 'ver produto' : 'ver produtos'}
        isDisabled={!total}
        onPress={onPress}
        style={{ backgroundColor: total ? color : '#bbb' }}
      />
    </View>
  )
}
type FilterDoneButtonProps = { totalFilteredProducts: number; color: string; onPress: () => void }

const bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 68,
  gap: 12,
  paddingHorizontal: 16,
  backgroundColor: 'white',
  ...raised(8),
}
const count: TextStyle = { fontSize: 18, fontWeight: 'bold', color: '#333' }
const none: TextStyle = { fontSize: 14, fontWeight: 'bold', color: '#333' }
const label: TextStyle = { fontSize: 12, color: '#666' }
const look: PushButtonLook = {
  Text,
  text: { fontSize: 16, fontWeight: 'bold', color: 'white' },
  box: { height: 44, minWidth: 140, paddingHorizontal: 20, borderRadius: 4 },
}
