import { act, fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { ask } from '../dialogs/ask'
import { groceryStore } from '../store/groceryStore'
import { initGeolocaleAdapter } from './geolocation'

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

test('a position that takes its time shows that it is sought, and fills in its postal code', async () => {
  const phone = startPhone({ brand: 'ovra', customer: 'ana' })
  let tell = (_position: { coords: { latitude: number; longitude: number } }) => {}
  initGeolocaleAdapter({ getCurrentPosition: () => new Promise((resolve) => (tell = resolve)) })
  const found = { types: ['postal_code'], long_name: '01310100' }
  await phone.breakBackEnd({ match: 'geocode', body: { results: [{ address_components: [found] }] } })
  phone.open('FennuMarket')
  await act(phone.settled)
  act(() => void groceryStore().dispatch(ask('POSTAL_CODE', {})))
  fireEvent.press(screen.getByText('Usar minha localização'))
  expect(screen.getByLabelText('Usar minha localização')).toBeBusy()
  tell({ coords: { latitude: -23.56, longitude: -46.65 } })
  await act(phone.settled)
  expect(screen.getByText('Usar minha localização')).toBeTruthy()
  expect(screen.getByLabelText('CEP')).toHaveProp('value', '01310-100')

  // Late again, but now the customer goes on typing.
  fireEvent.press(screen.getByText('Usar minha localização'))
  fireEvent.changeText(screen.getByLabelText('CEP'), '50030230')
  tell({ coords: { latitude: -23.56, longitude: -46.65 } })
  await act(phone.settled)
  expect(screen.getByLabelText('CEP')).toHaveProp('value', '50030-230')
  initGeolocaleAdapter()
})
