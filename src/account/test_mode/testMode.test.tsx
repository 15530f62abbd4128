import { act, fireEvent, screen } from '@testing-library/react-native'
import { startPhone, world } from '../../../testing/phone'
import { BrandManager } from '../../core/brand'
import { AccountScreens } from '../MyAccount'

test('testers choose a brand and a screen, which asks with the settings and the customer of the test', async () => {
  const { draw, requests, shell } = startPhone({ brand: 'teka', customer: 'bruno' })
  draw(<AccountScreens first="Homolog" screenProps={{ testModeUrl: `${world}/accounts/general-configs` }} />)
  fireEvent.press(await screen.findByText('Pilostra'))
  fireEvent.press(await screen.findByText('Meus Pedidos'))
  fireEvent.press((await screen.findAllByLabelText('mostrar mais'))[0]!)
  fireEvent.press(screen.getByLabelText('Ver pedido'))
  expect(await screen.findByText('Forma de pagamento')).toBeTruthy()
  expect(BrandManager.brand).toBe('pilo')
  const asked = (await requests()).filter(({ path }) => path.includes('/order'))
  expect(new Set(asked.map(({ query }) => query.customerId))).toEqual(new Set(['7001']))
  expect(shell.calls.map(({ operation }) => operation)).not.toContain('getToken')

  act(() => shell.back())
  act(() => shell.back())
  expect(await screen.findByText(' Escolha a marca: ')).toBeTruthy()
})
