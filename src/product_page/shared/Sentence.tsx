import { Link, Text, type TextProps } from '../../design_kit'
import { Unbroken } from '../../platform/Unbroken'
import { readableGreen } from './readableGreen'

type SetOff = Pick<TextProps, 'strong' | 'color'> & { readonly text: string; readonly href?: string }
/** A sentence in pieces: plain texts, and those that stand out. Whatever is false or missing is left out. */
export type Words = readonly (string | SetOff | false | undefined)[]

export const strong = (text: string): SetOff => ({ text, strong: true })
export const green = (text: string): SetOff => ({ text, color: 'green' })
export const link = (text: string, href: string): SetOff => ({ text, href })

/** An amount stays on one line, and no "juros" stands alone on the next. */
const unbroken = (text: string) =>
  text
    .split(/(R\$ [\d.,]+|sem juros)/)
    .map((part, place) => (place % 2 ? <Unbroken key={place}>{part}</Unbroken> : part))

export const Sentence = ({ words, children, ...text }: SentenceProps) => (
  <Text {...text}>
    {words.map((piece, place) => {
      if (!piece) return null
      if (typeof piece === 'string') return unbroken(piece)
      const { text: content, ...look } = piece
      const Piece = look.href ? Link : Text
      return (
        // A sentence's pieces have no other name than their place.
        <Piece key={place} {...look} style={look.color === 'green' && { color: readableGreen }}>
          {unbroken(content)}
        </Piece>
      )
    })}
    {children}
  </Text>
)
/** What stands within goes to the end of its last line. */
type SentenceProps = TextProps & { words: Words }
