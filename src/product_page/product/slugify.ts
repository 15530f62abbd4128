import { removeAccentsFromString } from '../../core/formats'

/** The letters that a slug writes in another way than texts without accents do. */
const letters = new Map([
  ['æ', 'ae'],
  ['œ', 'oe'],
  ['ű', 'u'],
  ['ý', 'y'],
  ['ÿ', 'y'],
  ['&', 'e'],
])

/** A text as a path writes it: "Café & Leite" becomes "cafe-e-leite". */
export const slugify = (text: string) =>
  removeAccentsFromString(
    text.toLowerCase().replace(/[æœűýÿ&]/g, (letter) => letters.get(letter) ?? ''),
  ).replace(/[^\w.]+/g, '-')
