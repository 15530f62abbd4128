/*
 * Checks that openDeepLink only warns about a link that the phone refuses, and that the warning
 * omits the last path segment and the query.
 */
import { Linking } from 'react-native'
import { openDeepLink } from './openers'

test('a link that the phone can’t open is logged without the cart that it would open', async () => {
  const log = jest.spyOn(console, 'warn').mockImplementation()
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false)
  await openDeepLink('https://carteira.example/pagar/carrinho-7001?token=segredo')
  expect(log.mock.calls).toEqual([["Can't handle url: https://carteira.example/pagar/…"]])
  jest.restoreAllMocks()
})
