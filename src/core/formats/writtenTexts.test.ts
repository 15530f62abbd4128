import { firstCapitalLetter } from './letterCase'
import { decode, encode } from './base64'
import { enlist, enlistMap } from './enlist'
import { extractUrl } from './extractUrl'
import { decodeHTML, encodeHTML, extractParagraph, removeHTML } from './html'
import { isEnabled } from '../../product_page/config/isEnabled'
import { truncate } from '../../product_page/product/truncate'
import { validEmail } from '../../product_page/customer/validEmail'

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

test('changes the first letter only', () => expect(firstCapitalLetter('tV 4K')).toBe('TV 4K'))

test('shortens a name by two characters more', () => expect(truncate('x'.repeat(100), 60)).toHaveLength(58))

test.each([
  [[], ''],
  [['A'], 'A'],
  [['A', 'B'], 'A e B'],
  [['A', 'B', 'C'], 'A, B e C'],
])('lists %j as "%s"', (texts, result) => expect(enlist(texts)).toBe(result))

test('lists the entries of a selection', () => {
  expect(enlistMap({ Cor: 'Azul', Tamanho: 'M' })).toBe('Cor Azul e Tamanho M')
})

test.each([
  ['Veja https://videos.com/v/1?a=b e www.loja.com.br', ['https://videos.com/v/1?a=b', 'www.loja.com.br']],
  ['sem endereço algum', null],
])('finds the addresses in "%s"', (text, urls) => expect(extractUrl(text)).toEqual(urls))

test.each([
  ['ana.souza+loja@casa.com.br', true],
  ['"ana souza"@casa.com', true],
  ['ana@[10.0.0.1]', true],
  ['ana@casa', false],
  ['ana@casa.c', false],
  ['ana..souza@casa.com', false],
  ['ana souza@casa.com', false],
  [`${'a.'.repeat(50000)}@`, false],
])('tells whether an e-mail address is one (%#)', (text, result) => expect(validEmail(text)).toBe(result))

test('writes and reads HTML characters', () => {
  expect(encodeHTML(`<b>"A" & 'B'</b>`)).toBe('&lt;b&gt;&quot;A&quot; &amp; &#039;B&#039;&lt;/b&gt;')
  expect(decodeHTML('&amp;lt;b&gt; &#039;')).toBe("<b> '")
  expect(removeHTML('<p class="x">Um <b>dois</b></p> 3 < 4')).toBe('Um dois 3 < 4')
})

test.each([
  ['<p>Um</p><p>dois</p>\n<div><p>três</p></div>', ['Umdois', 'três']],
  ['<p>aberto', undefined],
  [null, ''],
])('finds the paragraphs of %j', (html, result) => expect(extractParagraph(html)).toEqual(result))

test('answers nothing for what is no text', () => {
  expect([encodeHTML(null), decodeHTML(undefined), removeHTML(3)]).toEqual(['', '', ''])
})

test('writes and reads Base64', () => {
  expect(encode('{"type":"é"}')).toBe('eyJ0eXBlIjoi6SJ9')
  expect(decode(encode('açaí'))).toBe('açaí')
  expect(decode(encode('R$ 5 →'))).toBe('R$ 5 ?')
})
