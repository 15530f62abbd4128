import { createBackEnds } from '../app'
import { everyone, people, type PersonKey } from '../people'

const world = 'http://back.ends/worlds/test'
type Answer = Record<string, never>

function startShop() {
  const backEnds = createBackEnds()
  return async (path: string, method = 'GET', body?: object) => {
    const request = new Request(`${world}${path}`, { method, body: body && JSON.stringify(body) })
    const answer = await backEnds.fetch(request)
    return answer.status === 204 ? undefined : answer.json()
  }
}
test('probe', async () => {
  const ask = startShop()
  const out: string[] = []
  for (const p of everyone) {
    const cep = p.addresses[0]!.cep
    const id = `carrinho-${p.customerId}`
    const a = await ask(
      `/basket/quelvo/run-query/basket-native/summary-from-cart/8?cartId=${id}&customerToken=${p.token}&cep=${cep}`,
    )
    const f = await ask(
      `/basket/quelvo/run-query/basket-native/get-freight-with-promotion/5?cartId=${id}&customerId=${p.customerId}&zipCode=${cep}`,
    )
    const s = await ask(
      `/basket/summary/cart-summary?preview=${encodeURIComponent('{"paymentOptionId":"BOLETO","installment":false}')}&preview=${encodeURIComponent('{"paymentOptionId":"WALLET","installment":false}')}&preview=${encodeURIComponent('{"paymentOptionId":"CARTAO_MASTERCARD","installment":true}')}&cep=${cep}&cartId=${id}`,
    )
    out.push(p.name, JSON.stringify(a, null, 1), JSON.stringify(f), JSON.stringify(s))
  }
  require('node:fs').writeFileSync('/tmp/carts.txt', out.join('\n'))
})
