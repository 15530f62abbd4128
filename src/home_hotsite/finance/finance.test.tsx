import { act, fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('shows a page under each tab', async () => {
  const phone = startPhone()
  phone.open('Finance', { configs: { finance_tab2_title: 'Cashback', finance_tab3_title: '' } })
  expect(await screen.findByText('Peça pelo app e receba a resposta na hora.')).toBeTruthy()
  expect(screen.getByText('Ofertas')).toBeTruthy()
  fireEvent.press(screen.getByText('Cashback'))
  expect(await screen.findByText(/10% de desconto na primeira compra/)).toBeTruthy()
})

test('stays empty where the shell says nothing of its pages', async () => {
  const phone = startPhone()
  phone.shell.lose('AppConfig.getConfigByName')
  phone.open('Finance')
  await act(phone.settled)
  expect(screen.toJSON()).toMatchObject({ children: null })
})
