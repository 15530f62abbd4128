/*
 * Draws a numeric input whose text belongs to the caller: code comes in, and each change goes out
 * through onCVVInserted.
 */
import { TextInput, type TextStyle } from 'react-native'
import { useBasketTheme } from '../theme/BasketThemeProvider'

/** Takes the code on the back of a card. */
export function SecurityCodeField({ length, code, onCVVInserted, ...field }: SecurityCodeFieldProps) {
  const { fontFamily, input } = useBasketTheme()
  // Switches the placeholder's colour, the line's colour and its width together.
  const isWrong = field.shouldHighlightCVVInput
  return (
    <TextInput
      accessibilityLabel="CVV"
      allowFontScaling={false}
      autoComplete="off"
      keyboardType="numeric"
      maxLength={length}
      onChangeText={onCVVInserted}
      placeholder="CVV"
      placeholderTextColor={isWrong ? '#e57373' : '#a3a3a3'}
      style={[
        box,
        { fontFamily, borderBottomColor: isWrong ? input.borderBottom.error : input.borderBottom.default },
        isWrong && { borderBottomWidth: 2 },
      ]}
      value={code}
    />
  )
}
type SecurityCodeFieldProps = {
  /**
   * If undefined, the input sets no limit.
   */
  length?: number
  code: string
  onCVVInserted: (code: string) => void
  shouldHighlightCVVInput: boolean
}

/**
 * Comes first in the style list, so the width of 2 for a wrong code overrides the 1 here.
 */
const box: TextStyle = {
  width: 80,
  height: 44,
  fontSize: 16,
  color: '#333',
  textAlign: 'center',
  borderBottomWidth: 1,
}
