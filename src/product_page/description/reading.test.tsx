/*
 * Checks what a reader of the description and the technical sheet gets to see, and which address a
 * description is loaded from. The screens are drawn with a sample product, and the HTML is read
 * from the properties of the native web view. The address is tested on its own, as a plain
 * function.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { drawSection } from '../../../testing/productSection'
import { productConfigurationOf } from '../config/productConfiguration'
import type { PlacedComponent } from '../store/composition'
import { descriptionAddress } from './descriptionAddress'
import { DescriptionScreen } from './DescriptionScreen'
import { SpecificationScreen } from './SpecificationScreen'

type Phone = Awaited<ReturnType<typeof drawSection>>

async function framedPage() {
  // The web view exists only once the description has loaded; `findByProps` throws until then,
  // which makes `waitFor` try again.
  const frame = await waitFor(() => screen.root.findByProps({ messagingEnabled: true }))
  return (frame.props as { newSource: { html: string } }).newSource.html
}

test('a description shows below the legal notice, and its scripts are blocked', async () => {
  await drawSection('wine', (id) => <DescriptionScreen params={{ id }} />)
  screen.getByText('Beba com moderação. Se beber não dirija.')
  // The `s` flag lets the dot cross line breaks, and the order requires the policy to come before
  // the description's text.
  expect(await framedPage()).toMatch(/script-src 'none'.*Vinho Quinta do Ipê/s)
})

// Both failures strike just once, so the retry reaches a working service.
test.each([
  ['the service rejects', (phone: Phone) => phone.breakBackEnd({ match: 'html', status: 503, times: 1 })],
  ['finds no connection', () => jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError())],
])('a description that %s can be retried', async (_how, fail) => {
  // Draws nothing at first, so that no description is requested before the failure is in place.
  const phone = await drawSection('plain', () => null)
  const { draw, page, id } = phone
  await fail(phone)
  // The screen is drawn by hand here and therefore needs the page's store around it.
  draw(
    <Provider store={page}>
      <DescriptionScreen params={{ id }} />
    </Provider>,
  )
  fireEvent.press(await screen.findByText(/^tentar novamente$/i))
  expect(await framedPage()).toMatch('Smart TV')
})

test('uses the description that editors publish, or else the description service', () => {
  const configuration = productConfigurationOf('pilo')
  const url = 'https://site.example/descricao'
  const address = (published?: PlacedComponent) => descriptionAddress('1', configuration, published)
  expect(address({ type: 'iframeurl', url })).toBe(url)
  // The component itself is looked at first and then its children in order, so the banner is
  // passed over for the frame.
  expect(address({ type: 'section', children: [{ type: 'banner' }, { type: 'iframeurl', url }] })).toBe(url)
  // A banner's `url` is ignored because its type isn't 'iframeurl', which leaves the service's
  // address for id 1.
  expect(address({ type: 'banner', url })).toMatch(/\/1\/html$/)
})

test('the technical sheet begins with the codes, and leaves out a book’s subjects', async () => {
  const { id } = await drawSection('book', (product) => <SpecificationScreen params={{ id: product }} />)
  screen.getByText('Código')
  screen.getByText(id)
  screen.getByText('Código de barras')
  expect(screen.queryByText('Assunto')).toBeNull()
})
