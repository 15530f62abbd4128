import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../../testing/phone'
import { queryCache } from '../../session/queryCache'

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation()
  queryCache().clear()
})
afterEach(() => jest.restoreAllMocks())

/** Opens the basket of a customer who has several, and has the online one sent to an address. */
async function openBasket() {
  const phone = startPhone({ brand: 'teka', customer: 'iara' })
  phone.open('Basket', { configs: {} })
  fireEvent.press(await screen.findByText('editar'))
  fireEvent.press(await screen.findByText(/^seus endereços/i))
  fireEvent.press(await screen.findByText(/^Alameda Santos/))
  await screen.findByText('R$ 53,46')
  await act(phone.settled)
  act(() => phone.shell.back())
  return phone
}

test('the delivery costs what it costs for the basket as it was changed last, even if that takes a while', async () => {
  const { breakBackEnd } = await openBasket()
  await breakBackEnd({ match: 'session/action', delay: 500, times: 1 })
  fireEvent.press(await screen.findByLabelText(/^1 un/))
  fireEvent.press(await screen.findByText('3 unidades'))
  await waitFor(() => expect(screen.queryByText('3 unidades')).toBeNull())
  fireEvent.press(screen.getByText('editar'))
  expect(await screen.findByText('R$ 76,27')).toBeOnTheScreen()
  expect(screen.queryByText('R$ 53,46')).toBeNull()
})

test("a store's basket offers that store's ways of delivery, for an address and for a typed postal code", async () => {
  await openBasket()
  fireEvent.press(await screen.findByText('Ver todas'))
  await screen.findByText('Loja Paulista')
  fireEvent.press(screen.getAllByText(/^ver cesta/i)[1]!)
  fireEvent.press(await screen.findByLabelText('Resumo do pedido'))
  fireEvent.press(await screen.findByText('editar'))
  const expectWaysOfStore = async () => {
    expect(await screen.findByText('Retire perto de você')).toBeOnTheScreen()
    await waitFor(() => expect(screen.queryByText('Convencional')).toBeNull())
  }
  await expectWaysOfStore()
  fireEvent.press(screen.getByText(/^novo endereço/i))
  fireEvent.changeText(screen.getByLabelText('CEP'), '20040002')
  await expectWaysOfStore()
})

test('an address that the session refuses late is not selected, even if the choice was opened again', async () => {
  const { shell, open, settled, holdBackEnd, breakBackEnd } = startPhone({ brand: 'teka', customer: 'ana' })
  await shell.addToCart({ sku: '129200300' })
  open('Basket', { configs: { maxQueryRetries: 0 } })
  fireEvent.press(await screen.findByText('editar'))
  fireEvent.press(await screen.findByText(/^seus endereços/i))
  await act(settled)
  await breakBackEnd({ match: 'session/action', status: 422, times: 1 })
  const answer = holdBackEnd('session/action')
  fireEvent.press(await screen.findByText(/^Avenida Faria Lima/))
  await screen.findByRole('radio', { name: /Faria Lima/, checked: true })
  act(() => shell.back())
  fireEvent.press(await screen.findByText('editar'))
  await screen.findByRole('radio', { name: /Faria Lima/, checked: true })
  answer()
  expect(await screen.findByRole('radio', { name: /Faria Lima/, checked: false })).toBeOnTheScreen()
})
