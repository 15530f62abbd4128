import { firstCapitalLetter } from './letterCase'
import { decode, encode } from './base64'
import { enlist, enlistMap } from './enlist'
import { extractUrl } from './extractUrl'
import { decodeHTML, encodeHTML, extractParagraph, removeHTML } from './html'

test('changes the first letter only', () => expect(firstCapitalLetter('tV 4K')).toBe('TV 4K'))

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
