/*
 * Draws the live carousel on a simulated phone in three situations: products for sale, a product
 * out of stock and a failing back end. What happened is read from the phone's records of the cart,
 * links, calls and requests. Answers of the back end are replaced before the drawing, since
 * loading starts with it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../../testing/phone'
import { LiveCarousel } from './LiveCarousel'

const item = (productId: string) => ({ type: 'zemba-product', productId })

// Jest wants a hook to return nothing or a promise, so `void` drops the spy.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('a product goes into the basket once, however often its button is pressed, and its card opens it', async () => {
  const { draw, shell } = startPhone()
  draw(<LiveCarousel componentData={{ showcaseTitle: 'ao vivo', children: [item('1292003')] }} />)
  const button = await screen.findByText('adicionar a cesta')
  fireEvent.press(button)
  fireEvent.press(button)
  expect(screen.getByText('adicionado')).toBeTruthy()
  // For arrays toMatchObject compares the length too, so a second line in the cart would fail
  // here.
  expect(shell.cart).toMatchObject([{ productId: '1292003', openCartScreenAfterAdd: false }])
  expect(shell.links).toEqual([])
  fireEvent.press(screen.getByText('código:1292003'))
  await waitFor(() => expect(shell.links).toEqual(['pilo://produto/1292003']))
  const reported = shell.calls.filter(({ operation }) => operation === 'trackADBAction')
  expect(reported.map(({ args }) => args[0])).toEqual([
    'PILO:LiveCarousel:AddToCart',
    'PILO:LiveCarousel:ProductSelected',
  ])
})

test.each(['false', null])(
  'a tag comes before the named products; with stock %p there is no button',
  async (stock) => {
    const { draw, breakBackEnd } = startPhone()
    // The search finds product 1, and only a request for that id gets the cell below; the named
    // child 1292003 must play no part.
    await breakBackEnd({ match: '/search', body: { products: [{ id: '1' }] } })
    const cell = { prodId: '1', name: 'Caneca', price: 'R$ 9,00' }
    await breakBackEnd({ match: 'productIds=1&', body: [{ ...cell, stock }] })
    draw(
      <LiveCarousel componentData={{ tag: 'live', sortBy: 'Mais vendidos', children: [item('1292003')] }} />,
    )
    expect(await screen.findByText('ops! vendemos todo o estoque')).toBeTruthy()
    expect(screen.getByText('Caneca')).toBeTruthy()
    expect(screen.queryByText('adicionar a cesta')).toBeNull()
  },
)

test('nothing shows without products, not even the title', async () => {
  const { draw, breakBackEnd, requests } = startPhone()
  await breakBackEnd({ match: '/product_cells_by_ids', status: 500 })
  draw(<LiveCarousel componentData={{ showcaseTitle: 'ao vivo', children: [item('1292003')] }} />)
  await waitFor(async () => expect(await requests()).toHaveLength(1))
  // A placeholder stands there during loading, so an empty tree also shows that loading has ended.
  expect(screen.toJSON()).toBeNull()
})
