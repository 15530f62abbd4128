import { removeAccentsFromString } from '../../core/formats'

/** Letters that slugs replace differently than the usual removal of accents. */
const letters = new Map([
  ['æ', 'ae'],
  ['œ', 'oe'],
  ['ű', 'u'],
  ['ý', 'y'],
  ['ÿ', 'y'],
  ['&', 'e'],
])

/** A text as a slug: "Café & Leite" becomes "cafe-e-leite". */
export const slugify = (text: string) =>
  removeAccentsFromString(
    text.toLowerCase().replace(/[æœűýÿ&]/g, (letter) => letters.get(letter) ?? ''),
  ).replace(/[^\w.]+/g, '-')
