/*
 * Lays out a title that takes the free width and, when a handler is passed, the word "adicionar"
 * at its right. The given style comes last, so a caller can override the row's own margin.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { Touchable } from '../../../design_kit'
import { action, margin, title as titleLook } from './looks'

/** The title of a section; over the customer's addresses also a button to add one. */
export const SectionHeader = ({ title, onAddAddressPress, style }: SectionHeaderProps) => (
  <View style={[row, style]}>
    <Text accessibilityRole="header" style={[titleLook, { flex: 1 }]}>
      {title}
    </Text>
    {onAddAddressPress && (
      <Touchable hitSlop={touchArea} onPress={onAddAddressPress}>
        <Text style={action}>adicionar</Text>
      </Touchable>
    )}
  </View>
)
type SectionHeaderProps = { title: string; onAddAddressPress?: () => void; style?: StyleProp<ViewStyle> }

/**
 * Lets a press up to 12 points outside the small word still count, without changing the layout.
 */
const touchArea = { top: 12, right: 12, bottom: 12, left: 12 }
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12, margin }
