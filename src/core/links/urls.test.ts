import {
  addQueryParam,
  addQueryParams,
  addQueryParamsArray,
  decodeURI_safe,
  getQueryParams,
  getQueryParamValue,
  isURL,
  parseURL,
  removeDuplicatedParams,
} from './urls'

test.each([
  ['adds to a link without query', '/categoria/tv', 'limit', 24, '/categoria/tv?limit=24'],
  ['replaces the one of its name', '/busca?a=1&b=2', 'a', 'x', '/busca?b=2&a=x'],
  ['keeps repeated ones of another name', '/busca?f=1&f=2', 'a', 'x', '/busca?f=1&f=2&a=x'],
  ['keeps a fragment last', 'https://site/x?a=1#topo', 'b', '2', 'https://site/x?a=1&b=2#topo'],
  [
    'encodes the value once',
    'pilo://busca?a=1%20a',
    'title',
    'São & Cia',
    'pilo://busca?a=1%20a&title=S%C3%A3o%20%26%20Cia',
  ],
  ['gives nothing for an empty value', '/busca?a=1', 'b', '', ''],
  ['gives nothing for an empty link', '', 'b', '1', ''],
])('addQueryParam %s', (_case, url, name, value, result) => {
  expect(addQueryParam(url, name, value)).toBe(result)
})

test('adds lists and records of parameters', () => {
  expect(addQueryParamsArray('/x', ['a=1', 'b', 'c=1=2', 'd=fim%20de%20ano'])).toBe('/x?a=1&d=fim%20de%20ano')
  expect(addQueryParamsArray(null, ['a=1'])).toBe('')
  expect(addQueryParams('/x?a=1', { a: 2, filter: { id: 'tag' } })).toBe(
    '/x?a=2&filter=%7B%22id%22:%22tag%22%7D',
  )
})

test('reads parameters', () => {
  const url = 'pilo://hotsite/lojas?state=Rio+de+Janeiro&desconto=50%&filter=a=b#a=2'
  expect(getQueryParams(url)).toEqual({ state: 'Rio de Janeiro', desconto: '50%', filter: 'a=b' })
  expect(getQueryParamValue(url, 'desconto')).toBe('50%')
  expect(getQueryParamValue(url, 'constructor')).toBeUndefined()
  expect(getQueryParamValue(undefined, 'a')).toBe('')
  expect(getQueryParams(undefined)).toEqual({})
})

test('takes a link apart', () => {
  expect(parseURL('https://site:80/a/b?c=d#e')).toEqual({
    scheme: 'https',
    host: 'site:80',
    path: '/a/b',
    query: 'c=d',
    fragment: 'e',
  })
  expect(parseURL('categoria/tv')).toMatchObject({ path: 'categoria/tv', host: undefined })
})

test.each([
  ['https://site', true],
  ['://site', false],
  ['pilo://', false],
  [12, false],
])('isURL(%p) is %p', (value, result) => expect(isURL(value)).toBe(result))

test.each([
  ['100% de desconto', '100% de desconto'],
  ['50%a b', '50%a b'],
  ['p%C3%A3o%2Cqueijo 100%', 'pão%2Cqueijo 100%'],
  ['%E7', '%E7'],
])('decodes %s as %s without ever failing', (text, result) => expect(decodeURI_safe(text)).toBe(result))

test('removes only pairs that repeat exactly', () => {
  expect(removeDuplicatedParams('a=1&b=2&a=1&a=2')).toBe('a=1&b=2&a=2')
})
