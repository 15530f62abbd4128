/*
 * Checks sizes rounded down to whole numbers: sixteen capitals of 0.63 are 10.08 wide, and 82 /
 * 10.08 gives 8.
 */
import { wholeWords } from './wholeWords'

test.each([
  ['keeps the size where the words fit', 'Móveis e Decoração', 90, 14],
  ['shrinks a long word until it is whole', 'Eletrodomésticos', 82, 10],
  ['shrinks capitals more', 'ELETRODOMÉSTICOS', 82, 8],
  ['takes a missing label', undefined, 80, 14],
] as const)('%s', (_case, label, room, size) => {
  expect(wholeWords(label, 14, room)).toBe(size)
})
