/*
 * Draws a product showcase and a product ranking on a simulated phone, presses their parts and
 * compares the links that reached the shell. Links arrive asynchronously, so a test that expects
 * some waits for them, while the one that expects none first lets the phone settle.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { passASecond } from '../../../testing/passASecond'
import { startPhone } from '../../../testing/phone'
import { ProductShowcase } from './ProductShowcase'
import { Top10Products } from './top_ten/Top10Products'

test('a showcase opens its main product and the others that exist', async () => {
  const { shell, draw } = startPhone()
  const component = {
    productId: '1291000',
    tagText: 'novo',
    children: [{ productId: '0' }, { productId: '1291100' }],
  }
  draw(<ProductShowcase publicationData={{ component }} />)
  const other = await screen.findByLabelText(/^Smartwatch/)
  expect(await screen.findByText(/^Smartphone/)).toBeOnTheScreen()
  fireEvent.press(screen.getByText('NOVO'))
  // A press right after another can be dropped, as the double press in the ranking test shows, so
  // time passes between these two.
  passASecond()
  fireEvent.press(other)
  await waitFor(() => expect(shell.links).toEqual(['pilo://produto/1291000', 'pilo://produto/1291100']))
})

test('a showcase without main product opens nothing', async () => {
  const { shell, draw, settled } = startPhone()
  draw(<ProductShowcase publicationData={{ component: { tagText: 'novo' } }} />)
  fireEvent.press(screen.getByText('NOVO'))
  // An empty list proves something only once pending work is done.
  await act(settled)
  expect(shell.links).toEqual([])
})

test('the ranking opens the product that it shows, and unfolds what is said of it', async () => {
  const { shell, draw } = startPhone()
  const children = [
    { productName: 'Café', productUrl: 'https://loja.example/produto/11/cafe' },
    { productName: 'Chá' },
    {
      productName: 'Mate',
      productDescription: 'Da erva.',
      productUrl: 'https://loja.example/produto/33?cor=Verde',
    },
  ]
  draw(<Top10Products componentData={{ titlePublication: 'Bebidas', children }} />)
  fireEvent.press(screen.getByText('2'))
  // 'Chá' has no productUrl, so this press must add nothing to the links compared at the end.
  fireEvent.press(screen.getByText('ver produto'))
  fireEvent.press(screen.getByText('3'))
  expect(screen.getByText('Da erva.').props.numberOfLines).toBe(2)
  fireEvent.press(screen.getByText('ler mais'))
  expect(screen.getByText('Da erva.').props.numberOfLines).toBeUndefined()
  expect(screen.queryByText('ler mais')).toBeNull()
  fireEvent.press(screen.getByText('ver produto'))
  // Pressed twice, yet one link is expected. It keeps the path and the query of the web address:
  // /produto/33?cor=Verde.
  fireEvent.press(screen.getByText('ver produto'))
  await waitFor(() => expect(shell.links).toEqual(['pilo://produto/33?cor=Verde']))
})
