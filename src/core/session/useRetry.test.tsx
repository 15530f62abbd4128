import { act, fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test.each([
  ['Inbox', '/notification/', 'Seu pedido saiu para entrega'],
  ['Wishlist', '/wishlist', /Smartphone Zelmo Nova 12/],
  ['KELMOffers', '/kelm-offer', 'aqui tem desconto'],
])('a retry in %s gets past an expired token', async (name, path, found) => {
  const { open, settled, breakBackEnd } = startPhone({ brand: 'ovra', customer: 'ana' })
  await breakBackEnd({ match: path, status: 401 })
  // The newer rule wins: requests with a renewed token are answered as usual.
  await breakBackEnd({ match: 'segredo-da-ana-', delay: 0 })
  open(name)
  const retry = await screen.findByText(/^tentar novamente$/i)
  fireEvent.press(retry)
  await act(settled)
  expect((await screen.findAllByText(found)).length).toBeGreaterThan(0)
})

test.each([
  ['Inbox', 'ana', 'messages', 'offset=11'],
  ['Wishlist', 'clara', 'wishlist', 'offset=10'],
] as const)('so does one at the end of a list in %s', async (name, customer, list, page) => {
  const { open, settled, breakBackEnd } = startPhone({ customer })
  await breakBackEnd({ match: page, status: 401 })
  await breakBackEnd({ match: `segredo-da-${customer}-`, delay: 0 })
  open(name)
  fireEvent(await screen.findByTestId(list), 'endReached')
  fireEvent.press(await screen.findByText(/^tentar novamente$/i))
  await act(settled)
  expect(screen.queryByText(/^tentar novamente$/i)).toBeNull()
})
