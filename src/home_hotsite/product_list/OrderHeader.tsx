import { type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { Touchable } from '../../design_kit'

/** Shows the order of the list; a press lets the customer choose another. */
export function OrderHeader({ label, onPress }: { label?: string; onPress: () => void }) {
  const { size } = BrandManager.font
  return (
    <Touchable accessibilityRole="button" style={header} onPress={onPress}>
      <Text style={{ fontSize: size.sm, color: '#333' }}>
        Ordenação<Text style={{ fontSize: size.xxs }}>▼</Text>
      </Text>
      <Text style={[chosen, { fontSize: size.md, color: BrandManager.colors.primary }]}>{label}</Text>
    </Touchable>
  )
}

const header: ViewStyle = {
  height: 70,
  justifyContent: 'center',
  alignItems: 'center',
  gap: 2,
  backgroundColor: 'white',
  borderBottomWidth: 1,
  borderBottomColor: '#ccc',
}
const chosen: TextStyle = { fontWeight: 'bold' }
