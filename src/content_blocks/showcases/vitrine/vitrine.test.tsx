/*
 * Draws shelves and single cards on the simulated phone from startPhone and checks them from
 * outside: which searches go out, which kind of shelf appears, where presses lead, and how hearts
 * follow the session. The shelf helper is shared by all but the last group, which draws
 * ProductListCellContainer by itself.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone, type PhoneOptions } from '../../../../testing/phone'
import type { PublishedItem } from '../../../content_engine'
import { ProductListCellContainer } from './ProductListCellContainer'
import { ZembaVitrine } from './ZembaVitrine'

/**
 * Items handed to onPress are gathered in pressed, in the order of the presses. The searches
 * function filters the phone's requests by path, so other traffic doesn't disturb the counts.
 */
function shelf(componentData: PublishedItem, options?: PhoneOptions) {
  const phone = startPhone(options)
  const pressed: PublishedItem[] = []
  phone.draw(
    <ZembaVitrine
      configs={{ brand: 'pilo' }}
      componentData={componentData}
      onPress={(item) => pressed.push(item)}
    />,
  )
  const searches = async () => (await phone.requests()).filter(({ path }) => path === '/search/search')
  return { ...phone, pressed, searches }
}
/**
 * Matches texts of a single digit, so it sees places 1 to 9 but not 10; shelves tested with it
 * have to stay short. A row shows no places and gives an empty list.
 */
const ranks = () => screen.queryAllByText(/^\d$/).map((rank) => rank.props.children as number)

test.each<[string, PublishedItem, object]>([
  ['20 best sellers', { tag: 'oferta' }, { limit: '20', sortBy: 'topSelling' }],
  [
    'as many as published, sorted',
    { content: 'tv', limit: '5', sortBy: 'Menores Preços' },
    { limit: '5', sortBy: 'lowerPrice' },
  ],
])('a row asks for %s', async (_case, data, query) => {
  // The list must have exactly one entry, so a second search would fail the test, while further
  // query fields beside the expected ones are allowed.
  const { searches } = shelf(data)
  await waitFor(async () => expect(await searches()).toMatchObject([{ query }]))
})

// The first case sets both fields to show that the grid is decided first. The second shows that
// the comparison is exact: "Grid" and "Sim" match neither branch and end up as a row.
test.each<[string, PublishedItem, boolean]>([
  ['a grid before a pick-up shelf', { viewType: 'grid', isPickupStore: 'sim' }, true],
  ['a row where the words are not exact', { viewType: 'Grid', isPickupStore: 'Sim' }, false],
])('is %s', async (_case, look, isRanked) => {
  shelf({ ...look, content: 'tv', limit: 2 })
  // Waits for prices first; otherwise an empty list of places could just mean that nothing has
  // loaded yet.
  await screen.findAllByText(/^R\$/)
  expect(ranks()).toEqual(isRanked ? [1, 2] : [])
})

describe('a ranked grid', () => {
  const data = { viewType: 'grid', content: 'livro', limit: 3, shelfTitle: 'Lidos', seeMoreLink: 'livros' }

  test('leads to its products and to all of them', async () => {
    const { pressed } = shelf(data)
    // The grid draws this cell only with products, so once it is found the products can be read
    // without waiting.
    fireEvent.press(await screen.findByText('Ver mais'))
    fireEvent.press(screen.getAllByText(/^Livro/)[0]!)
    expect(pressed).toMatchObject([
      { linkUrl: 'livros' },
      { linkUrl: expect.stringMatching(/^pilo:\/\/product\/\d+$/) },
    ])
    expect(screen.getByText('LIDOS')).toBeOnTheScreen()
    // Nobody is logged in here, so no heart may show although the products do.
    expect(screen.queryByRole('button', { name: /favoritos/ })).toBeNull()
  })

  test('has hearts for customers who are logged in', async () => {
    shelf(data, { customer: 'ana' })
    const [heart] = await screen.findAllByRole('button', { name: /^Adicionar aos favoritos/ })
    fireEvent.press(heart!)
    // Just the pressed heart of the three may change its label.
    expect(await screen.findAllByRole('button', { name: /^Remover dos favoritos/ })).toHaveLength(1)
  })

  test('gets its hearts with a login, and loses them with the session', async () => {
    const { shell } = shelf(data)
    await screen.findAllByText(/^Livro/)
    act(() => shell.login('ana'))
    // One heart for each of the three products.
    expect(await screen.findAllByRole('button', { name: /favoritos/ })).toHaveLength(3)
    act(() => shell.logout())
    // The four buttons left are the three products and the cell that leads to all of them.
    await waitFor(() => expect(screen.getAllByRole('button')).toHaveLength(4))
  })

  test('shows its title alone where it gathers nothing', async () => {
    // With no tag, content or category there is nothing to search by, so the title must show
    // without any request.
    const { searches } = shelf({ viewType: 'grid', shelfTitle: 'Lidos' })
    expect(await screen.findByText('LIDOS')).toBeOnTheScreen()
    expect(await searches()).toEqual([])
  })
})

test('a pick-up shelf opens products of its store, once for a double tap', async () => {
  const { shell } = shelf({ isPickupStore: 'sim', content: 'cafeteira', storeId: '', buttonText: 'ver loja' })
  const [product] = await screen.findAllByText(/^Cafeteira/)
  fireEvent.press(product!)
  // The second press follows at once, and the list of links must still hold one entry.
  fireEvent.press(product!)
  await waitFor(() => expect(shell.links).toEqual([expect.stringMatching(/^pilo:\/\/produto\/\d+$/)]))
  // The button has a text but no buttonLink, so the shelf passes no handler and the text must not
  // appear.
  expect(screen.queryByText('ver loja')).toBeNull()
})

test.each([
  ['sold out where the back end has none', '0', /estoque/],
  ['the product of an id', '1291000', /^R\$|\d,\d\d/],
])('a card shows %s', async (_case, productId, text) => {
  startPhone().draw(
    <ProductListCellContainer configs={{}} screen="hotsite" productId={productId} onPress={jest.fn()} />,
  )
  // The pattern may match several texts on one card, so one match or more is enough.
  expect((await screen.findAllByText(text)).length).toBeGreaterThan(0)
})
