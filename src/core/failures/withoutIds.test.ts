import { HttpError } from '../../platform/http'
import { describeFailure, withoutIds } from '.'

test.each([
  ['a customer', '/customer/7001/address', '/customer/…/address'],
  ['a postal code', 'http://10.0.2.2:8080/cep/01310-100', 'http://10.0.2.2:8080/cep/…'],
  ['a cart that begins with letters', 'cart/carrinho-7001/line/l2', 'cart/…/line/…'],
  ['an e-mail address', '/news/ana%40correio.example', '/news/…'],
  ['a visitor’s list of letters alone', '/v2/temporary-list/abcdef/product', '/v2/temporary-list/…/product'],
  ['the query', 'pilo://pedido?id=7001#7001', 'pilo://pedido'],
  ['nothing of a version', 'https://back.end/v2/v10/search/', 'https://back.end/v2/v10/search/'],
  ['what only begins like a version', '/v2x/v/2', '/…/v/…'],
])('an address in a log hides %s', (_case, address, shown) => {
  expect(withoutIds(address)).toBe(shown)
})

test.each([
  [new HttpError('Sem conexão', { method: 'PUT', path: '/cart/c1/line' }), 'PUT /cart/…/line Sem conexão'],
  [
    new Error("Could not open URL 'https://pay.example/c1?t=x': none"),
    "Could not open URL 'https://pay.example/…': none",
  ],
])('a failure is told without the ids in its addresses', (failure, text) => {
  expect(describeFailure(failure)).toBe(text)
})
