/*
 * Draws the word GRÁTIS in green, with the letter case that the basket theme asks for, in the same
 * text size as the amounts it stands in for.
 */
import type { TextStyle } from 'react-native'
import { changeCase } from '../../store/changeCase'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { Text } from '../../theme/Text'

/** Replaces a price of 0. */
export function FreeLabel() {
  const { textTransform } = useBasketTheme()
  return <Text style={words}>{changeCase(textTransform, 'GRÁTIS')}</Text>
}

const words: TextStyle = { fontSize: 14, lineHeight: 20, color: '#7db600' }
