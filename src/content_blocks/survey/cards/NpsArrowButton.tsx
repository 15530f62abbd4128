import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Touchable } from '../../../design_kit'

/** A framed button with an arrow; half transparent while it does nothing. */
export function NpsArrowButton({ text, disabled = false, onPress }: NpsArrowButtonProps) {
  return (
    <Touchable
      accessibilityLabel={text}
      aria-disabled={disabled}
      onPress={disabled ? undefined : onPress}
      style={[box, disabled && { opacity: 0.5 }]}
    >
      <View style={arrow} />
      <Text style={[label, { fontSize: BrandManager.font.size.lg }]}>{text}</Text>
    </Touchable>
  )
}
type NpsArrowButtonProps = { text: string; disabled?: boolean; onPress: () => void }

const box: ViewStyle = {
  width: '90%',
  height: 40,
  borderWidth: 1,
  borderColor: '#979797',
  justifyContent: 'center',
}
/** No font of a phone is sure to have the sign. */
const arrow: ViewStyle = {
  position: 'absolute',
  left: 12,
  borderLeftWidth: 9,
  borderTopWidth: 6,
  borderBottomWidth: 6,
  borderLeftColor: 'black',
  borderTopColor: 'transparent',
  borderBottomColor: 'transparent',
}
const label: TextStyle = { color: 'black', fontWeight: 'bold', textAlign: 'center' }
