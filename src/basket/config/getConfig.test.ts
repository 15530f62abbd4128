import { brandKeys, BrandManager } from '../../core/brand'
import { getConfig, isUserInTheAllowedCustomer } from './getConfig'
import { overlay } from './overlay'

beforeEach(() => BrandManager.init('pilo'))

test.each([
  ['production, as customers have it', 'production', [true, true, false, false]],
  ['staging', 'staging', [true, false, false, false]],
  ['any other environment', 'integrated', [true, true, true, false]],
])('%s decides which brands have the server-driven basket', (_case, env, expected) => {
  expect(brandKeys.map((brand) => getConfig({ brand, env }).enableBFF)).toEqual(expected)
})

test('switches that an environment leaves open have the value of the brand', () => {
  const [ovra, teka, pilo] = (['ovra', 'teka', 'pilo'] as const).map((brand) =>
    getConfig({ brand, env: 'production' }),
  )
  expect(ovra).toMatchObject({ env: 'production', enablePresale: true, enableOvraPlus: false })
  expect(teka).toMatchObject({ enablePresale: true })
  expect(pilo).toMatchObject({ enablePresale: false, enableMinimumCart: true })
  expect(pilo?.quelvoQueriesRevisions).toMatchObject({ STORES_BY_ZIPCODE: 2, SUMMARY_FROM_CART: 8 })
})

test('the back end of carts is at the site of each basket, except for pilo', () => {
  expect(brandKeys.map((brand) => getConfig({ brand }).api?.cart)).toEqual([
    'https://carrinho.ovrana.example/api/v3/cart',
    'https://carrinho.tekamar.example/api/v3/cart',
    'https://api.pilostra.example/v3/cart',
    'https://carrinho.vrunela.example/api/v3/cart',
  ])
})

test("the shell's settings win over the built-in ones, except for beta testers", () => {
  const settings = {
    brand: 'ovra',
    env: 'production',
    enableBFF: false,
    quelvo: 'http://preview/quelvo',
    valetId: 'v1',
    allowed_customers: 'rui@correio.example,ana@correio.example',
  } as const
  const everybody = getConfig(settings, 'bruno@correio.example')
  expect(everybody).toMatchObject({
    enableBFF: false,
    enablePayment: false,
    env: 'production',
    valetId: 'v1',
  })
  expect(everybody.api).toMatchObject({ quelvo: 'http://preview/quelvo', cart: expect.any(String) })
  const ana = getConfig(settings, 'ana@correio.example')
  expect(ana).toMatchObject({
    brand: 'ovra',
    enableBFF: true,
    enablePayment: true,
    env: 'staging',
    valetId: 'v1',
  })
  expect(ana.api?.quelvo).not.toBe('http://preview/quelvo')
})

test.each([
  ['an address of the list', 'a@x.example,b@x.example', 'b@x.example', true],
  ['one after a blank', 'a@x.example, b@x.example', 'b@x.example', false],
  ['one in other letters', 'a@x.example', 'A@x.example', false],
  ['no address', ',', '', false],
  ['no list', undefined, 'a@x.example', false],
])('whether the list of beta testers matches %s: %#', (_case, allowed_customers, email, expected) => {
  expect(isUserInTheAllowedCustomer({ allowed_customers }, email)).toBe(expected)
})

test('records are merged deeply; lists, null and components replace the whole value, undefined replaces nothing', () => {
  const Drawing = { $$typeof: Symbol.for('react.memo'), type: () => null }
  const base = { texts: { a: 1, b: 2 }, list: [1, 2], gone: 1, icons: { x: 1 } }
  const over = { texts: { b: 3, a: undefined }, list: [3], gone: null, icons: { x: Drawing } }
  expect(overlay(base, over)).toEqual({ texts: { a: 1, b: 3 }, list: [3], gone: null, icons: { x: Drawing } })
  expect(base.texts).toEqual({ a: 1, b: 2 })
})
