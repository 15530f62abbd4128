/*
 * Draws the showcase with two selections against a simulated back end, and checks which products
 * are asked for, which choice wins and when hearts appear. The helper starts the phone, draws, and
 * returns ways to look up requests and to choose from the menu.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone, type PhoneOptions } from '../../../../testing/phone'
import { ZembaTabShowcase, type ZembaTabShowcaseProps } from './ZembaTabShowcase'

/**
 * The empty second place must be skipped, which leaves two ids to ask for.
 */
const mother = { showcaseTitle: 'Mãe', tabProd1: '1291000', tabProd2: '', tabProd3: '1291201' }
const father = { showcaseTitle: 'Pai', tabProd1: '1291100' }

function showcase(props: ZembaTabShowcaseProps = {}, options?: PhoneOptions) {
  const phone = startPhone(options)
  // The props of a test come last, so they can replace the selections.
  const given = { selectTitle: 'Presentes para', children: [mother, father], ...props }
  phone.draw(<ZembaTabShowcase {...given} />)
  const asked = async (path: string) =>
    (await phone.requests()).filter((request) => request.path.includes(path))
  const pick = (label: string) => {
    // Opens the menu first, as the label to press is one of its options.
    fireEvent.press(screen.getAllByText('Outras seleções')[0]!)
    fireEvent.press(screen.getByText(label))
  }
  return { ...phone, asked, pick }
}

test('shows the products of the chosen selection, and opens them', async () => {
  const { shell, asked, pick } = showcase()
  expect(await screen.findByText('Presentes para Mãe')).toBeOnTheScreen()
  // Each request carries one id, so two products make two requests.
  const ids = (await asked('/product_cells')).map(({ query }) => query.productIds)
  expect(ids).toEqual(['1291000', '1291201'])
  // Nobody is logged in here, so the wishlist isn't asked for and no heart is drawn.
  expect(await asked('/wishlist')).toEqual([])
  expect(screen.queryByRole('button', { name: /favoritos/ })).toBeNull()

  pick('Pai')
  expect(await screen.findByText('Presentes para Pai')).toBeOnTheScreen()
  fireEvent.press(screen.getByText(/^Smartwatch/))
  await waitFor(() => expect(shell.links).toEqual(['pilo://produto/1291100']))
})

test('the latest choice wins over a slower one before it', async () => {
  const { breakBackEnd, pick } = showcase()
  await screen.findByText('Presentes para Mãe')
  await breakBackEnd({ match: '1291100', delay: 100 })
  pick('Pai')
  pick('Mãe')
  // Longer than the delay of 100, so the late answer for 'Pai' has had its chance to replace
  // 'Mãe'.
  await new Promise((resolve) => setTimeout(resolve, 200))
  expect(await screen.findByText('Presentes para Mãe')).toBeOnTheScreen()
  expect(screen.queryByText(/^Smartwatch/)).toBeNull()
})

test('marks the favourites of a customer', async () => {
  showcase({}, { customer: 'ana' })
  // One of the two products of 'Mãe' is a favourite of this customer and the other is not.
  expect(await screen.findAllByRole('button', { name: /^Remover dos favoritos/ })).toHaveLength(1)
  expect(screen.getAllByRole('button', { name: /^Adicionar aos favoritos/ })).toHaveLength(1)
})

test('draws nothing without selections', () => {
  showcase({ children: [] })
  expect(screen.toJSON()).toBeNull()
})
