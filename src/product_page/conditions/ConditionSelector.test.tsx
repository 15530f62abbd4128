import { fireEvent, screen } from '@testing-library/react-native'
import { sampleProducts } from '../../../backends/catalogue/samples'
import { startPhone } from '../../../testing/phone'

test('each condition shows its price, and the chosen one stays chosen with a colour', async () => {
  startPhone({ brand: 'vrun' }).open('ProductPage', { id: sampleProducts.usedBesideNew })
  fireEvent.press(await screen.findByRole('radio', { name: /Usado/ }))
  fireEvent.press(screen.getAllByRole('radio', { name: /^Cor \S+$/ })[0]!)
  expect(screen.getByText(/^Condição do produto: Usado/)).toBeTruthy()
  expect(screen.getByRole('radio', { name: /Usado/ })).toHaveTextContent(/^UsadoR\$ [\d.]+,\d\d$/)
})
