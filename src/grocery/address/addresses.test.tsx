import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Alert } from 'react-native'
import { passASecond } from '../../../testing/passASecond'
import { startPhone } from '../../../testing/phone'
import { ask } from '../dialogs/ask'
import { groceryStore } from '../store/groceryStore'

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

/** A visitor who has pressed "Usar minha localização" in the postal-code dialog, and a device that still seeks itself. */
async function startLocating() {
  const phone = startPhone({ brand: 'ovra', customer: 'ana' })
  type Answers = [found: (place: object) => void, failed: (reason: object) => void]
  const device = { answer: undefined as Answers | undefined }
  phone.shell.modules.RNCGeolocation = {
    getCurrentPosition: (_wishes: object, ...answer: Answers) => void (device.answer = answer),
  }
  const found = { types: ['postal_code'], long_name: '01310100' }
  await phone.breakBackEnd({ match: 'geocode', body: { results: [{ address_components: [found] }] } })
  phone.open('FennuMarket')
  await act(phone.settled)
  act(() => void groceryStore().dispatch(ask('POSTAL_CODE', {})))
  fireEvent.press(screen.getByText('Usar minha localização'))
  expect(screen.getByLabelText('Usar minha localização')).toBeBusy()
  await waitFor(() => expect(device.answer).toBeDefined())
  const [find, refuse] = device.answer!
  return { ...phone, find: () => find({ coords: { latitude: -23.56, longitude: -46.65 } }), refuse }
}
const type = (cep: string) => fireEvent.changeText(screen.getByLabelText('CEP'), cep)

test.each([
  ['fills in its postal code', () => undefined, '01310-100'],
  ['leaves a postal code that was typed meanwhile', () => type('50030230'), '50030-230'],
])('the position of the device %s', async (_case, goOn, cep) => {
  const { find, settled } = await startLocating()
  goOn()
  find()
  await act(settled)
  expect(screen.getByText('Usar minha localização')).toBeTruthy()
  expect(screen.getByLabelText('CEP')).toHaveProp('value', cep)
})

test('after a postal code was typed the position can be asked for again, though the device never answered', async () => {
  await startLocating()
  type('5003')
  passASecond()
  fireEvent.press(screen.getByText('Usar minha localização'))
  expect(screen.getByLabelText('Usar minha localização')).toBeBusy()
})

test.each([
  ['leads to the settings', () => undefined, ['Localização desabilidade']],
  ['disturbs nobody who has closed the dialog', () => fireEvent.press(screen.getByText('Cancelar')), []],
])('a position that is refused %s', async (_case, goOn, titles) => {
  const { refuse, settled } = await startLocating()
  const alert = jest.spyOn(Alert, 'alert').mockImplementation()
  goOn()
  refuse({ message: 'Sem permissão' })
  await act(settled)
  expect(alert.mock.calls.map(([title]) => title)).toEqual(titles)
  alert.mockRestore()
})
