/*
 * Runs the whole explorer against a simulated phone and back end, from the stored choice through
 * search and product cells to the cards on screen. Most tests go through start, which prepares the
 * back end and the storage before drawing, and then use its helpers to press profiles and read
 * back the requests. The parsing of profiles and of stored choices is tested directly, without
 * drawing anything.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { Fault } from '../../../backends/world'
import { startPhone, type PhoneOptions } from '../../../testing/phone'
import { CrossExplorer } from './CrossExplorer'
import { categoriesOf, readChoice } from './profiles'

/**
 * The spaces around the second ids check trimming. The third profile has a name but no ids, so the
 * panel must leave it out.
 */
const children = {
  clusterName1: 'Casa',
  clusterIds1: 'moveis,eletrodomesticos',
  clusterName2: 'Cinema',
  clusterIds2: ' tv-e-video ',
  clusterName3: 'Em breve',
}
const cinema = { name: 'Cinema', ids: 'tv-e-video' }
const found = (...ids: string[]) => ({ products: ids.map((id) => ({ id })) })
const six = ['1292000', '1292001', '1292002', '1292003', '1292004', '1292005']

/**
 * Draws the explorer with a stored choice and six products for the first search. A test can add
 * one more prepared answer or failure of its own.
 */
async function start(choice: object[] = [], options?: PhoneOptions, fault?: Fault) {
  const phone = startPhone(options)
  await phone.breakBackEnd({ match: '/search', body: found(...six), times: 1 })
  if (fault) await phone.breakBackEnd(fault)
  // Has to be stored before drawing, because the explorer reads the choice when it mounts and
  // searches at once if it isn't empty.
  phone.shell.storage['@cookie:explorerCookie'] = JSON.stringify(choice)
  phone.draw(<CrossExplorer item={{ content: { children }, tessikInfo: {} }} configs={{}} />)
  // Lists the searches as category and offset, such as "moveis 6". Just one category is read even
  // if the search names several: Casa and Cinema together have three, yet give "moveis 0".
  const searches = async () =>
    (await phone.requests())
      .filter(({ path }) => path === '/search/search')
      .map(({ query }) => `${(JSON.parse(query.filter ?? '') as { value: string }).value} ${query.offset}`)
  // Presses toggle, so naming a profile that is already chosen takes it out. The panel is opened
  // only if it is closed, since the same button would otherwise close it.
  const discover = async (...profiles: string[]) => {
    if (!screen.queryByText(/descobrir produtos/i))
      fireEvent.press(screen.getByLabelText('Pressione para mudar configuração'))
    for (const name of profiles) fireEvent.press(screen.getByLabelText(name))
    await act(async () => fireEvent.press(screen.getByText(/descobrir produtos/i)))
  }
  return { ...phone, searches, discover }
}
const names = () => screen.queryAllByLabelText(/^Smart TV|^Projetor/).length
const marked = () => screen.queryAllByLabelText(/^Remover dos favoritos/)

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('finds what the chosen profiles lead to, page by page, and shows each product once', async () => {
  const { breakBackEnd, discover, searches } = await start()
  await screen.findByText(/^Queremos te conhecer/)
  fireEvent.press(screen.getByLabelText('Pressione para mudar configuração'))
  expect(screen.getByLabelText('Cinema')).toBeOnTheScreen()
  expect(screen.queryByLabelText('Em breve')).toBeNull()
  await discover()
  // With no profile chosen there are no categories, so the button closes the panel without
  // searching.
  expect(await searches()).toEqual([])

  await discover('Casa', 'Cinema')
  await waitFor(() => expect(names()).toBe(6))
  // One new product and five that are shown already: 6 + 1 makes the 7 expected below.
  await breakBackEnd({ match: '/search', body: found('1292204', ...six.slice(1)), times: 1 })
  await discover()
  await waitFor(() => expect(names()).toBe(7))
  // Another choice may hold less than was shown of the one before.
  await discover('Casa')
  // Casa was chosen before, so the press removed it and left Cinema, whose search starts again at
  // offset 0.
  await waitFor(async () => expect(await searches()).toEqual(['moveis 0', 'moveis 6', 'tv-e-video 0']))
})

test.each(['/search', '/product_cells_by_ids'])(
  'a page that fails at %s leaves those before it, and comes when asked for again',
  async (match) => {
    const { breakBackEnd, discover, requests } = await start([cinema])
    await waitFor(() => expect(names()).toBe(6))
    await breakBackEnd({ match, status: 500, times: match === '/search' ? 1 : 6 })
    await discover()
    const retry = await screen.findByText(/tentar novamente/i)
    expect(names()).toBe(6)
    fireEvent.press(retry)
    await waitFor(() => expect(screen.queryByText(/tentar novamente/i)).not.toBeOnTheScreen())
    const offsets = (await requests()).flatMap(({ path, query }) =>
      path.startsWith('/search') ? query.offset : [],
    )
    // The offset moves on only after the host has shown the products. So the retry asks for 6
    // again, even where the search succeeded and only the product cells failed.
    expect(offsets).toEqual(['0', '6', '6'])
  },
)

test('a choice is kept as it is made, and an empty one searches nothing at the next start', async () => {
  const { shell, discover, searches } = await start([cinema])
  await waitFor(() => expect(names()).toBe(6))
  // Cinema is the stored choice, so this press empties it. The empty list is stored by the press
  // itself, and the one search counted below is that of the start.
  await discover('Cinema')
  await waitFor(() => expect(shell.storage['@cookie:explorerCookie']).toBe('[]'))
  expect(await searches()).toHaveLength(1)
})

test('the next customer finds neither choice nor products of the one before', async () => {
  const { shell, breakBackEnd } = await start([], { customer: 'ana' })
  fireEvent.press(await screen.findByLabelText('Pressione para mudar configuração'))
  fireEvent.press(screen.getByLabelText('Cinema'))
  await act(async () => fireEvent.press(screen.getByText(/descobrir produtos/i)))
  await waitFor(() => expect(names()).toBe(6))
  // Further searches would find products too, so the empty screen below comes from the cleared
  // choice and not from a lack of answers.
  await breakBackEnd({ match: '/search', body: found(...six) })
  await act(async () => shell.logout())
  expect(await screen.findByText(/^Queremos te conhecer/)).toBeOnTheScreen()
  expect(names()).toBe(0)
  expect(shell.storage['@cookie:explorerCookie']).toBe('[]')
})

test('a search names each category of the chosen profiles', () => {
  expect(categoriesOf([{ name: 'Casa', ids: 'moveis, 229187' }, cinema])).toEqual([
    'moveis',
    '229187',
    'tv-e-video',
  ])
})

// Entries without a text as ids are dropped one by one, while text that can't be parsed or isn't a
// list gives an empty choice.
test.each([
  ['nothing', undefined, []],
  ['garbled text', '{', []],
  ['another form', '{"name":"Casa"}', []],
  ['a broken entry', '[null,{"name":"Casa","ids":"1"},{}]', [{ name: 'Casa', ids: '1' }]],
])('reads a kept choice: %s', (_case, kept, expected) => expect(readChoice(kept)).toEqual(expected))

test('a heart takes out the variation that was saved, whatever the product shows, and goes with the customer', async () => {
  const saved = { products: [{ sku: '129200307', properties: { productId: '1292003' } }] }
  const wishlist = { match: 'GET /wishlist/wishlist/product', body: saved }
  const { requests, shell } = await start([cinema], { customer: 'ana' }, wishlist)
  await waitFor(() => expect(marked()).toHaveLength(1))
  fireEvent.press(marked()[0]!)
  // Checked without waiting: the mark goes at the press, before the back end has answered.
  expect(marked()).toHaveLength(0)
  await waitFor(async () =>
    expect((await requests()).map(({ method, path }) => `${method} ${path}`)).toContain(
      'DELETE /wishlist/wishlist/product/129200307',
    ),
  )
  await act(async () => shell.logout())
  expect(screen.queryByLabelText(/^Adicionar aos favoritos/)).toBeNull()
})
