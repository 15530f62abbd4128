import type { TextStyle, ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Touchable } from '../../../design_kit'

/** A white button in the brand's colour. */
export function NpsConfirmButton({ text, disabled = false, onPress, style }: NpsConfirmButtonProps) {
  const { colors, font } = BrandManager
  return (
    <Touchable
      accessibilityLabel={text}
      aria-disabled={disabled}
      onPress={disabled ? undefined : onPress}
      style={[box, style]}
    >
      <Text style={[label, { color: colors.primary, fontSize: font.size.lg }]}>{text}</Text>
    </Touchable>
  )
}
type NpsConfirmButtonProps = { text: string; disabled?: boolean; onPress: () => void; style?: ViewStyle }

/** The same where two stand in a row. */
export const NpsReviewButton = (props: Omit<NpsConfirmButtonProps, 'style'>) => (
  <NpsConfirmButton {...props} style={half} />
)

const box: ViewStyle = {
  width: '90%',
  height: 50,
  borderRadius: 5,
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'white',
}
const half: ViewStyle = { width: '45%', marginHorizontal: 5 }
const label: TextStyle = { textAlign: 'center' }
