/*
 * Checks that height over width gives the percentage, and that a text without two numbers gives
 * '0'.
 */
import { getPaddingRatio } from './getPaddingRatio'

test.each([
  ['16:9', '56.25%'],
  ['4:3', '75%'],
  ['3:2', '66.66666666666666%'],
  ['', '0'],
  ['largo', '0'],
])('%p is as high as %s of its width', (ratio, height) => expect(getPaddingRatio(ratio)).toBe(height))
