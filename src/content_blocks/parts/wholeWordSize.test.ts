/*
 * Checks the font size in a room of 90: a word 8.5 font sizes wide gets 90 / 8.5, about 10.6.
 */
import { wholeWordSize } from './wholeWordSize'

test('a name is as large as wanted, smaller for a long word, and never too small to read', () => {
  const sizes = ['Móveis e Decoração', 'Eletrodomésticos', 'Otorrinolaringologista', undefined].map((name) =>
    Math.round(wholeWordSize(name, 90, 14)),
  )
  expect(sizes).toEqual([14, 11, 9, 14])
})
