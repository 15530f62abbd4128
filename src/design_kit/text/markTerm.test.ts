/*
 * Checks that the term matches in either case and only at its first place, and that without a term
 * the text stays whole, even one that holds the word "undefined".
 */
import { markTerm } from './markTerm'

test.each([
  ['Azul Marinho', 'MAR', ['Azul ', 'Mar', 'inho']],
  ['Marrom e mar', 'mar', ['', 'Mar', 'rom e mar']],
  ['Azul Marinho', 'verde', ['Azul Marinho', '', '']],
  ['Azul undefined', undefined, ['Azul undefined', '', '']],
])('%p with the term %p', (text, term, parts) => expect(markTerm(text, term)).toEqual(parts))
