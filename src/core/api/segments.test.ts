/*
 * Checks that `keepAllowed` follows the first list's order, not the allowed one's.
 */
import { keepAllowed } from './segments'

test.each([
  ['b,a,c', 'a,b', 'b,a'],
  ['a', '', ''],
])('of the segments "%s", "%s" lets through "%s"', (segments, allowed, expected) => {
  expect(keepAllowed(segments, allowed)).toBe(expected)
})
