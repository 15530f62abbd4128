/*
 * Pins down which switch values count as on: null and '' do, undefined doesn't.
 */
import { isEnabled } from './isEnabled'

test.each([
  ['true', true],
  [null, true],
  ['', true],
  ['false', false],
  ['0', false],
  [0, false],
  [false, false],
  [undefined, false],
])('takes the switch %j as %s', (value, result) => expect(isEnabled(value)).toBe(result))
