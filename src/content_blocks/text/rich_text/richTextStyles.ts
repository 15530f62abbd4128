import type { TextStyle } from 'react-native'
import { BrandManager } from '../../../core/brand'

/** How each kind of block looks. */
export const blockStyles = new Map<string, TextStyle>([
  ['unstyled', { fontWeight: 'normal', marginVertical: 4 }],
  ['paragraph', { fontSize: 18, marginVertical: 4 }],
  ['header-one', { fontSize: 26, fontWeight: 'bold', marginVertical: 10 }],
  ['header-two', { fontSize: 22, fontWeight: 'bold', marginVertical: 8 }],
  ['header-three', { fontSize: 19, fontWeight: 'bold', marginVertical: 6 }],
  ['header-four', { fontSize: 17, fontWeight: 'bold', marginVertical: 5 }],
  ['header-five', { fontSize: 15, fontWeight: 'bold', marginVertical: 4 }],
  ['header-six', { fontSize: 13, fontWeight: 'bold', marginVertical: 4 }],
  ['blockquote', { fontStyle: 'italic', marginVertical: 8, marginLeft: 16 }],
  ['code-block', { fontFamily: 'monospace', marginVertical: 8, padding: 8 }],
])

/** How a stretch of text looks within its block. */
export const runStyles = new Map<string, TextStyle>([
  ['BOLD', { fontWeight: 'bold' }],
  ['ITALIC', { fontStyle: 'italic' }],
  ['UNDERLINE', { textDecorationLine: 'underline' }],
  ['STRIKETHROUGH', { textDecorationLine: 'line-through' }],
  ['CODE', { fontFamily: 'monospace' }],
])

/** The colours on the page's ground, which the theme "black" makes dark. */
export function richTextColours(theme?: string) {
  const { lightGray, darkGray } = BrandManager.colors
  return theme === 'black'
    ? { text: 'white', link: lightGray, bullet: darkGray }
    : { text: 'black', link: darkGray, bullet: darkGray }
}
