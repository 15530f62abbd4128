import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { action, margin, title as titleLook } from './looks'

/** What a part of the page is about; for the customer's addresses also the way to add one. */
export const SectionHeader = ({ title, onAddAddressPress, style }: SectionHeaderProps) => (
  <View style={[row, style]}>
    <Text accessibilityRole="header" style={[titleLook, { flex: 1 }]}>
      {title}
    </Text>
    {onAddAddressPress && (
      <Pressable accessibilityRole="button" hitSlop={12} onPress={onAddAddressPress}>
        <Text style={action}>adicionar</Text>
      </Pressable>
    )}
  </View>
)
type SectionHeaderProps = { title: string; onAddAddressPress?: () => void; style?: StyleProp<ViewStyle> }

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12, margin }
