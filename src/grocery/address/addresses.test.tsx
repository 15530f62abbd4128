import { act, fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'

test('an answer that names no place leaves the address that is known', async () => {
  const phone = startPhone({ brand: 'ovra', customer: 'ana' })
  phone.open('FennuMarket')
  fireEvent.press(await screen.findByTestId('BTN_HEADER_ADDRESS'))
  await phone.breakBackEnd({ match: 'addresses/current', body: {} })
  fireEvent.press(await screen.findByText('Trabalho'))
  expect(await screen.findByText('Ocorreu um erro')).toBeTruthy()
  await act(phone.settled)
  expect(screen.getByTestId('TEXT_HEADER_ADDRESS')).toHaveTextContent('entregar em Avenida Faria Lima')
})
