/*
 * Checks the written case by brand key and by long name, with a number as input, and with an
 * unknown brand, which gives undefined.
 */
import { getTextTransform } from './caseOf'

test.each([
  ['ovrana', 'Não é SÓ isso', false, 'não é só isso'],
  ['teka', 'Frete grátis', false, 'Frete grátis'],
  ['pilo', 'Promoção', false, 'PROMOÇÃO'],
  ['pilo', 'Promoção', true, 'Promoção'],
  ['vrun', 10, false, '10'],
  ['outra', 'Promoção', false, undefined],
])('%s writes %p (custom: %p) as %p', (brand, text, custom, written) =>
  expect(getTextTransform(brand, text, custom)).toBe(written),
)
