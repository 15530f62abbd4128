/*
 * Opens the product page for a product sold both new and used, and checks how the choice of
 * condition and the choice of colour affect each other.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { sampleProducts } from '../../../backends/catalogue/samples'
import { startPhone } from '../../../testing/phone'

test('a condition unavailable in the chosen colour is disabled, and the next colour doesn’t select it', async () => {
  startPhone({ brand: 'vrun' }).open('ProductPage', { id: sampleProducts.usedBesideNew })
  fireEvent.press(await screen.findByRole('radio', { name: 'Cor Azul' }))
  // This press must do nothing. Choosing green afterwards, where used offers exist, shows that it
  // wasn't remembered either: the condition is still "Novo".
  fireEvent.press(screen.getByRole('radio', { name: 'Usado, indisponível' }))
  fireEvent.press(screen.getByRole('radio', { name: 'Cor Verde' }))
  expect(screen.getByText(/^Condição do produto: Novo/)).toBeTruthy()
  expect(screen.getByRole('radio', { name: /^Usado/ })).toHaveTextContent(/R\$/)
})

test('each condition shows its price, and stays selected when a colour is chosen', async () => {
  startPhone({ brand: 'vrun' }).open('ProductPage', { id: sampleProducts.usedBesideNew })
  fireEvent.press(await screen.findByRole('radio', { name: /Usado/ }))
  fireEvent.press(screen.getAllByRole('radio', { name: /^Cor \S+$/ })[0]!)
  expect(screen.getByText(/^Condição do produto: Usado/)).toBeTruthy()
  // Anchored at both ends, so the option holds just the name and a price, as in "UsadoR$
  // 1.299,90".
  expect(screen.getByRole('radio', { name: /Usado/ })).toHaveTextContent(/^UsadoR\$ [\d.]+,\d\d$/)
})
