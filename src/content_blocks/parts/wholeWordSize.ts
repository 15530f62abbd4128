/** The wanted font size, or one small enough for the longest word to stay whole in the room that it has. */
export function wholeWordSize(text = '', room: number, wanted: number) {
  const longest = Math.max(...text.split(/\s+/).map(widthOf))
  return longest * wanted > room ? Math.max(smallest, room / longest) : wanted
}

/** About as wide as a word is in the brands' fonts, in parts of the font size. */
const widthOf = (word: string) => [...word].reduce((sum, letter) => sum + letterWidth(letter), 0)

function letterWidth(letter: string) {
  if (/[fijlrtI]/.test(letter)) return 0.34
  if (/[mwMW]/.test(letter)) return 0.9
  return /[A-ZÀ-Ý]/.test(letter) ? 0.68 : 0.58
}

/** A word that is longer still breaks, for nobody reads smaller letters. */
const smallest = 9
