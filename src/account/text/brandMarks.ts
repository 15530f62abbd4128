import type { BrandKey } from '../../core/brand'

type Rule = (text: string) => string
const lower: Rule = (text) => text.toLowerCase()
const same: Rule = (text) => text
const capital: Rule = (text) => text.charAt(0).toUpperCase() + text.slice(1)

const texts: Record<BrandKey, Rule> = { ovra: lower, teka: same, pilo: same, vrun: same }
const labels: Record<BrandKey, Rule> = { ovra: lower, teka: capital, pilo: capital, vrun: capital }

/** The text in the brand's letter case. Parts between two "~" keep their own. */
export function casedText(text: string, brand: BrandKey, isLabel = false) {
  const rule = (isLabel ? labels : texts)[brand] ?? same
  const pieces = text.split('~').filter(Boolean)
  return pieces.map((piece) => (text.includes(`~${piece.trim()}~`) ? piece : rule(piece))).join('') || text
}

/** Splits a text into pieces, of which those between two "*" are bold. */
export const boldPieces = (text: string) =>
  text
    .split('*')
    .filter(Boolean)
    .map((piece) => ({ piece, isBold: text.includes(`*${piece.trim()}*`) }))

/** For places that show only plain text: the text in the brand's case, or its pieces if some are marked bold. */
export function brandTextString(text: string | number | undefined, brand: BrandKey) {
  const cased = casedText(String(text ?? ''), brand, true)
  return cased.includes('*') ? cased.split('*').filter(Boolean) : cased
}

/** The same joined into one text, without marks. */
export const plainText = (text: string | undefined, brand: BrandKey) =>
  [brandTextString(text, brand)].flat().join('')
