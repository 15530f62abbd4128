/*
 * Checks the partner pages' helpers without rendering a screen: building addresses, sorting links
 * into moves, parsing messages and reporting shopping to the shell. The address and move tests are
 * tables of inputs with exact results, so a new rule is best added as a row. The shopping tests
 * start a simulated phone and read the calls its shell has recorded.
 */
import { startPhone } from '../../../testing/phone'
import { linkedAddress, pageAddress, pathOf } from './pageAddress'
import { moveTo } from './pageMoves'
import { readMessage } from './partnerMessage'
import { tellShopping } from './tellShopping'

const site = 'https://shop.example/ovrana'
const ownMarkets = 'https://own.example/mercados'

// The token `a/b` shows that it is encoded, as `a%2Fb`. With an empty token both `api_token` and
// `menu_disabled` are left out, and only `v` remains.
test.each([
  [
    'a page for the customer',
    { path: 'ajuda' },
    'a/b',
    `${site}/ajuda?v=1.1&api_token=a%2Fb&menu_disabled=true`,
  ],
  ['a page for visitors', { path: 'ajuda' }, '', `${site}/ajuda?v=1.1`],
  ['a market', { storeSlug: 'a b' }, '', `${site}/produtos/a%20b/?v=1.1`],
  ['a whole address, without the token', { url: 'https://evil.example/' }, 'a', 'https://evil.example/'],
])('opens %s', (_case, asked, token, expected) => {
  expect(pageAddress(asked, site, token)).toBe(expected)
})

// With or without a scheme, everything up to the first slash after the host is dropped. `ajuda`
// has no slash, so the pattern doesn't match and the text is taken as the path itself.
test.each([
  ['https://shop.example/repetir-pedido/7/', 'repetir-pedido/7/'],
  ['shop.example/ajuda', 'ajuda'],
  ['ajuda', 'ajuda'],
])('a deep link to %s is of the page %s', (url, path) => {
  expect(pathOf({ deeplink: true, url })).toBe(path)
})

// The token `a&b` must come out as `a%26b`, or it would split into two parameters. An `api_token`
// in the link's own query is replaced by the customer's, and a query joins with `&` where the path
// already has a `?`. The last two rows show that a path without a leading slash gets one, and so
// can't run into the site's address.
test.each([
  [undefined, undefined, '/mercados?api_token=a%26b&v=1.2'],
  ['/produtos/x/', 'utm=1&api_token=other', '/produtos/x/?utm=1&api_token=a%26b&v=1.2'],
  ['/busca?q=pão', 'page=2', '/busca?q=p%C3%A3o&page=2&api_token=a%26b&v=1.2'],
  ['.evil.example/x', undefined, '/.evil.example/x?api_token=a%26b&v=1.2'],
  ['@evil.example', undefined, '/@evil.example?api_token=a%26b&v=1.2'],
])('a link to %s with %s stays on the site and carries the customer’s token', (path, query, expected) => {
  expect(linkedAddress({ path, query }, site, 'a&b')).toBe(site + expected)
})

// The result is parsed with `URL` because parsing resolves dot segments, also when written as
// `%2e` or with backslashes. Any that were left in would show as a path outside `/ovrana/`.
test.each(['/../other/x', '/%2E%2e/other/x', '\\..\\other/x', 'a/../../other/x', './../other'])(
  'a link to %s leads to no neighbour of the site',
  (path) => {
    expect(new URL(linkedAddress({ path }, site, 'a')).pathname).toMatch(/^\/ovrana\//)
  },
)

/**
 * The path of an opened page on which a market link becomes a `market` move. From other pages the
 * same kind of link just shows, as the first row has it.
 */
const again = 'repetir-pedido/7/'
// The slug is decoded, so `x%20y` gives `x y`. The last row starts with the same text as the site
// but isn't below it, so its `/logout` must not log anyone out.
test.each([
  [`${site}/produtos/x/`, '', { kind: 'show' }],
  [`${site}/produtos/x%20y/?v=1`, again, { kind: 'market', storeSlug: 'x y' }],
  ['https://bank.example/produtos/x/', again, { kind: 'show' }],
  [`${site}/logout`, '', { kind: 'logOut' }],
  [site, '', { kind: 'leave' }],
  [`${site}/mercados/?tipo=1`, '', { kind: 'leave' }],
  [`${site}/mercados/localizando`, '', { kind: 'leave' }],
  [`${ownMarkets}?v=1`, '', { kind: 'leave' }],
  [`${site}/admin/loja`, '', { kind: 'leave' }],
  ['https://bank.example/mercados', '', { kind: 'show' }],
  [`${site}-bank/logout`, '', { kind: 'show' }],
])('a link to %s on the page "%s" means %j', (link, path, move) => {
  expect(moveTo(link, path, { BASE_URL: site, ownMarkets })).toEqual(move)
})

// `7`, `null` and the array are valid JSON, so they show that parsing alone isn't enough: only a
// plain object counts.
test.each(['', 'nonsense', '7', 'null', '["closeWindow"]'])('%j is no message', (text) => {
  expect(readMessage(text)).toBeUndefined()
})

test('the shell hears what goes into the cart, by price and number', () => {
  const { shell } = startPhone({ brand: 'ovra' })
  // `splice(0)` empties the record as it reads it, so each `told()` gives only the calls made
  // since the one before.
  const told = () =>
    shell.calls.splice(0).map(({ operation, args: [name, value] }) => [operation, name, value])
  // The amount reported is price times number, 2.5 × 4 = 10, while Firebase gets the params
  // unchanged.
  const milk = { item_id: 7, value: 2.5, item_quantity: 4 }
  tellShopping('add_to_cart_mercadofennu', milk)
  expect(told()).toEqual([
    ['logEventWithValueOnFacebook', 'fb_mobile_add_to_cart', 10],
    ['logEventWithValueOnFacebook', 'StartTrial', 10],
    ['logEventOnFirebase', 'add_to_cart_mercadofennu', milk],
  ])
  tellShopping('search_mercadofennu', undefined)
  expect(told()).toEqual([['logEventOnFirebase', 'search_mercadofennu', undefined]])
})

test('the shell hears of a purchase, whatever is missing in it', () => {
  const { shell } = startPhone({ brand: 'ovra' })
  const items = [
    { item_id: 7, value: 2.5, quantity: 4 },
    { value: 3, quantity: 1 },
  ]
  tellShopping('purchase_mercadofennu', { value: 13, items })
  const bought = shell.calls.splice(0)[0]!
  expect(bought).toMatchObject({ operation: 'logPurchaseOnFacebook', args: [13, { fb_currency: 'BRL' }] })
  const { fb_content } = bought.args[1] as Record<string, string>
  expect(JSON.parse(fb_content ?? '')).toEqual([
    { id: 'FENNU_MARKET_PRODUCT', item_price: 2.5, quantity: 4 },
    { id: 'FENNU_MARKET_CUSTOM_PRODUCT', item_price: 3, quantity: 1 },
  ])
  // The record was emptied above, so `calls[0]` is this purchase. Items that are null must become
  // an empty list, not an error.
  tellShopping('purchase_mercadofennu', { value: 13, items: null })
  expect(shell.calls[0]?.args[1]).toMatchObject({ fb_content: '[]' })
})
