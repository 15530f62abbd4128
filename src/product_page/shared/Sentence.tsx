import { Link, Text, type TextProps } from '../../design_kit'
import { Unbroken } from '../../platform/Unbroken'
import { readableGreen } from './readableGreen'

type SetOff = Pick<TextProps, 'strong' | 'color'> & { readonly text: string; readonly href?: string }
/**
 * A sentence in parts: plain texts, and parts with a style or link of their own. False and missing parts are left out.
 */
export type Words = readonly (string | SetOff | false | undefined)[]

export const strong = (text: string): SetOff => ({ text, strong: true })
export const green = (text: string): SetOff => ({ text, color: 'green' })
export const link = (text: string, href: string): SetOff => ({ text, href })

/** Keeps amounts and the words "sem juros" from being broken across lines. */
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
        // The parts have no ids, so their position is the key.
        <Piece key={place} {...look} style={look.color === 'green' && { color: readableGreen }}>
          {unbroken(content)}
        </Piece>
      )
    })}
    {children}
  </Text>
)
/** `children` are added at the end of the sentence. */
type SentenceProps = TextProps & { words: Words }
