/*
 * Checks the order of substitutes: the wanted size first, then the fixed sequence, passing over
 * empty addresses; missing sources give '' rather than undefined.
 */
import { getDefaultSource } from './pictureSizes'

test.each([
  ['the wanted size', { large: 'L', medium: 'M' }, 'L'],
  ['small before extra large', { extraLarge: 'XL', small: 'S' }, 'S'],
  ['past an empty address', { large: '', extraLarge: 'XL' }, 'XL'],
  ['nothing without an address', {}, undefined],
  ['an empty text without sources', undefined, ''],
])('picks %s', (_case, sources, address) => expect(getDefaultSource(sources, 'large')).toBe(address))
