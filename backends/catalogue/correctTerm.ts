import { products } from './products'
import { plain } from './plain'

/** The words of all product names. */
const words = [
  ...new Set(products.flatMap(({ name, kind }) => plain(`${name} ${kind.title}`).split(/[^a-z]+/))),
].filter((word) => word.length > 3)

/** Corrects the mistyped words of a search; undefined if there is nothing to correct. */
export function correctTerm(term: string) {
  const corrected = plain(term)
    .split(' ')
    .map((word) => {
      const isKnown = word.length < 4 || words.some((one) => one.startsWith(word) || word.startsWith(one))
      return (!isKnown && words.find((one) => differsByOneLetter(word, one))) || word
    })
    .join(' ')
  return corrected === plain(term) ? undefined : corrected
}

/** Whether two words differ by a single added, missing or wrong letter. */
function differsByOneLetter(typed: string, word: string) {
  const start = [...typed].findIndex((letter, index) => letter !== word[index])
  const at = start < 0 ? typed.length : start
  const rests = [
    [at + 1, at + 1],
    [at + 1, at],
    [at, at + 1],
  ] as const
  return rests.some(([one, other]) => typed.slice(one) === word.slice(other))
}
