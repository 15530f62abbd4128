import { address, joinAddress, pathBelow, withQuery } from './address'

test.each([
  [
    'one segment for each value',
    address`/customer/${'7/1?a=b#c'}/orders`,
    '/customer/7%2F1%3Fa%3Db%23c/orders',
  ],
  [
    'no way up',
    new URL(address`/orders/${'..'}/${'.'}`, 'https://a.example').pathname,
    '/orders/%252E%252E/%252E',
  ],
  ['"," and ":" readable', address`/score/${'a,b:c d'}`, '/score/a,b:c%20d'],
  [
    'records and lists as JSON, without what is absent',
    withQuery('/search', { filter: { id: 'tag' }, ids: [1, 2], none: null, absent: undefined, limit: 0 }),
    '/search?filter=%7B%22id%22:%22tag%22%7D&ids=%5B1,2%5D&limit=0',
  ],
  ['a ready-made query, continued', withQuery('/search?source=a', { limit: 1 }), '/search?source=a&limit=1'],
  [
    'one slash between base and path',
    joinAddress('https://a.example/api/', '/cep'),
    'https://a.example/api/cep',
  ],
  [
    'a whole address as it is',
    joinAddress('https://a.example/beacon?x=1', ''),
    'https://a.example/beacon?x=1',
  ],
])('an address has %s', (_case, made, expected) => {
  expect(made).toBe(expected)
})

test.each([
  ['its first page', 'https://shop.example/market?v=1', ''],
  ['a page', 'https://shop.example/market/help/?v=1#top', '/help/'],
  ['a neighbour whose name begins alike', 'https://shop.example/marketing/help', undefined],
  ['another host', 'https://shop.example.evil.example/market', undefined],
  ['a host after a name', 'https://shop.example/market@evil.example/help', undefined],
])('below a site lies %s', (_case, link, path) => {
  expect(pathBelow('https://shop.example/market/', link)).toBe(path)
})
