/*
 * Checks `autoComplete` against a small list of its own, whose order decides between domains that
 * fit alike.
 */
import { autoComplete } from './autoComplete'

const domains = ['correio.example', 'carta.example', 'carta.example.br']

test.each([
  ['nothing before the at sign', 'ana', ''],
  ['nothing right after it', 'ana@', ''],
  ['the first domain that fits', 'ana@c', 'orreio.example'],
  ['the one that the letters single out', 'ana@CAR', 'ta.example'],
  ['nothing to a whole address that a longer domain begins with', 'ana@carta.example', ''],
  ['nothing for an unknown domain', 'ana@x', ''],
  ['nothing after a second at sign', 'ana@b@c', ''],
])('offers %s', (_case, typed, rest) => {
  expect(autoComplete(typed, domains, '@')).toBe(rest)
})
