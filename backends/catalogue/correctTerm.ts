import { products } from './products'
import { plain } from './plain'

/** The words of the shop's products. */
const words = [
  ...new Set(products.flatMap(({ name, kind }) => plain(`${name} ${kind.title}`).split(/[^a-z]+/))),
].filter((word) => word.length > 3)

/** A term with its mistyped words put right; nothing when there is nothing to put right. */
export function correctTerm(term: string) {
  const corrected = plain(term)
    .split(' ')
    .map((word) => {
      const isKnown = word.length < 4 || words.some((one) => one.startsWith(word) || word.startsWith(one))
      return (!isKnown && words.find((one) => isOneSlipAway(word, one))) || word
    })
    .join(' ')
  return corrected === plain(term) ? undefined : corrected
}

/** Whether one letter too many, too few or wrong tells two words apart. */
function isOneSlipAway(typed: string, word: string) {
  const start = [...typed].findIndex((letter, index) => letter !== word[index])
  const at = start < 0 ? typed.length : start
  const rests = [
    [at + 1, at + 1],
    [at + 1, at],
    [at, at + 1],
  ] as const
  return rests.some(([one, other]) => typed.slice(one) === word.slice(other))
}
