import { startPhone, world } from '../../../testing/phone'
import type { BasketConfig } from '../config/BasketConfig'
import { linkedDelivery } from '../root/linkedDelivery'
import { createAppSessionStateless } from './createSession'
import { queryCache, queryKeys } from './queryCache'

/** Opens a session on this phone, and returns the headers and the body of its request. */
async function openSession(config: Partial<BasketConfig> = {}) {
  const api = { paymentBFF: `${world}/basket-session/pilo/api/v1/bff-checkout` }
  queryCache().setQueryData(queryKeys.config, { ...config, api, valetId: 'v1' })
  const send = jest.spyOn(globalThis, 'fetch')
  await createAppSessionStateless()
  const { headers, body } = send.mock.calls[0]?.[1] ?? {}
  return { headers, body: JSON.parse(body as string) as object }
}

test('a session opens with the customer, the cart, the place and the campaign', async () => {
  const { shell } = startPhone({ customer: 'ana' })
  shell.location = { cep: 50030230, addressId: 'b1' }
  const { headers, body } = await openSession({ linkedDelivery: linkedDelivery('FAST') })
  expect(headers).toMatchObject({ 'access-token': 'segredo-da-ana' })
  expect(body).toMatchObject({
    customerId: '7001',
    cartId: 'carrinho-7001',
    zipCode: '50030230',
    addressId: 'b1',
    valetId: 'v1',
    temporaryWishlistId: '',
    preferredFreightOptionId: 'FAST',
    shouldBypassCartContext: true,
    qarvContext: {
      qarvSid: 'sessao-1',
      qarvPid: 'aparelho-1',
      os: 'android',
      utmSource: 'app',
      utmContent: '',
    },
  })
})

test('it also opens if the shell knows neither campaign nor place', async () => {
  const { shell } = startPhone()
  shell.lose('ShellEventManager.getUTMParams')
  shell.lose('ShellEventManager.getStoreUserLocation')
  const { headers, body } = await openSession()
  expect(headers).toMatchObject({ 'access-token': '' })
  expect(body).toMatchObject({ customerId: '', zipCode: '', addressId: '', qarvContext: { utmSource: '' } })
})
