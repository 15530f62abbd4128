/*
 * Draws a pressable field that looks like an input but holds no state: the parent supplies the
 * value and opens the list on press. An empty value counts as none, so the placeholder and the
 * grey colours show.
 */
import type { TextStyle, ViewStyle } from 'react-native'
import { BrandManager } from '../../../core/brand'
import { Svg, Touchable } from '../../../design_kit'
import { BrandText } from '../../text/BrandText'

/** A field whose value is chosen from a list. Its border is coloured once it has one. */
export const ChoiceField = ({ value, placeholder, onPress }: ChoiceFieldProps) => (
  <Touchable
    onPress={onPress}
    style={[field, { borderLeftColor: value ? BrandManager.colors.primary : '#bbb' }]}
  >
    <BrandText content={value || placeholder} style={[text, { color: value ? '#000' : '#666' }]} />
    <Svg image="icon-down" width={14} height={14} fill="#666" />
  </Touchable>
)
type ChoiceFieldProps = { value?: string; placeholder?: string; onPress: () => void }

/**
 * One text line takes 19 + 20 = 39, so `minHeight` applies; two lines grow the field to 58.
 */
const field: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  minHeight: 44,
  paddingHorizontal: 12,
  paddingVertical: 10,
  borderLeftWidth: 4,
  backgroundColor: '#f4f4f4',
}
const text: TextStyle = { flex: 1, fontSize: 14, lineHeight: 19 }
