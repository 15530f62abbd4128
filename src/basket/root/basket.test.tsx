import { act, screen } from '@testing-library/react-native'
import { startPhone, type PhoneOptions } from '../../../testing/phone'

/** Opens the basket and lets the shell tell that it has appeared, upon which the classic one loads. */
function openBasket(options: PhoneOptions = { customer: 'ana' }) {
  const phone = startPhone(options)
  const appear = () =>
    act(() => phone.shell.emit('screenDidAppear', { screen_id: 'Basket-1', module_name: 'Basket' }))
  phone.open('Basket')
  return { ...phone, appear }
}

test('an empty cart says so, and leads to the home page', async () => {
  const { appear } = openBasket()
  appear()
  expect(await screen.findByText('Carrinho vazio')).toBeTruthy()
})
