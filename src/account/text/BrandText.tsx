import type { StyleProp, TextProps, TextStyle } from 'react-native'
import { brandFont, Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { boldPieces, casedText } from './brandMarks'

/** A text of the account in the brand's letter case, with the formatting marks of the back ends. */
export function BrandText({ content, fontType, isButton, style, ...rest }: BrandTextProps) {
  const text = casedText(String(content ?? ''), BrandManager.brand, isButton)
  return (
    <Text {...rest} style={[style, brandFont(), fontType === 'bold' && bold]}>
      {text.includes('*')
        ? boldPieces(text).map(({ piece, isBold }, place) => (
            <Text key={place} style={isBold && bold}>
              {piece}
            </Text>
          ))
        : text}
    </Text>
  )
}
type BrandTextProps = Pick<TextProps, 'accessibilityRole' | 'numberOfLines'> & {
  content?: string | number | null
  fontType?: 'bold'
  /** Button labels have a letter case of their own. */
  isButton?: boolean
  style?: StyleProp<TextStyle>
}

/** The label of a button. */
export const ButtonText = ({ children, style }: { children: string; style?: StyleProp<TextStyle> }) => (
  <BrandText content={children} isButton fontType="bold" style={style} />
)

const bold: TextStyle = { fontWeight: 'bold' }
