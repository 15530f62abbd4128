import { View, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { PushButton } from '../../../design_kit'

/** A framed button with an arrow; half transparent while it does nothing. */
export function NpsArrowButton({ text, disabled, onPress }: NpsArrowButtonProps) {
  const words = { color: 'black', fontWeight: 'bold', fontSize: BrandManager.font.size.lg } as const
  return (
    <PushButton
      look={{ Text, box, text: words }}
      label={text}
      aria-label={text}
      before={<View style={arrow} />}
      isDisabled={disabled}
      onPress={onPress}
      style={disabled && { opacity: 0.5 }}
    />
  )
}
type NpsArrowButtonProps = { text: string; disabled?: boolean; onPress: () => void }

const box: ViewStyle = { width: '90%', height: 40, borderWidth: 1, borderColor: '#979797' }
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
