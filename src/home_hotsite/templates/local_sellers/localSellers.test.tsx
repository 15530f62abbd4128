/*
 * These tests cover reading a place from link parameters and the shop search that depends on it.
 * The page tests start a test phone, replace answers of its back end where a case needs it, and
 * then draw the page with a place in its link. Replacements must come before the drawing, because
 * the search starts from there.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../../testing/phone'
import { LocalSellersPage } from './LocalSellersPage'
import { placeOf } from './place'

const json = JSON.stringify
const place = { state: json({ id: 'SP' }), city: json({ id: 'São Paulo', name: 'São Paulo' }) }

// A place counts only when at least one part has an id, so a name alone gives null. Text that
// fails to parse becomes an empty part and leaves the others standing: '{' gives {}, while the
// city keeps its id.
test.each([
  ['names alone', { state: json({ name: 'SP' }) }, null],
  ['nothing', undefined, null],
  [
    'a part that is not JSON',
    { state: '{', city: json({ id: 'c' }) },
    { state: {}, city: { id: 'c' }, category: {} },
  ],
])('reads a place from %s', (_case, parameters, expected) => {
  expect(placeOf(parameters)).toEqual(expected)
})

test('finds a shop by name and opens it', async () => {
  const phone = startPhone()
  phone.draw(
    <LocalSellersPage
      deepLink={{ queryParams: { ...place, category: json({ id: 'celulares', name: 'Celulares' }) } }}
    />,
  )
  expect(await screen.findByText('Lojas na categoria Celulares em São Paulo - SP')).toBeTruthy()
  fireEvent.changeText(screen.getByPlaceholderText('Procure pelo nome da loja'), 'nada')
  expect(screen.getByText('nenhum resultado encontrado')).toBeTruthy()
  fireEvent.changeText(screen.getByPlaceholderText('Procure pelo nome da loja'), 'jardins')
  fireEvent.press(await screen.findByText('Tech Point Jardins'))
  await waitFor(() => expect(phone.shell.links.at(-1)).toBe('pilo://navigation/lojista/tech-point'))
})

test('a shop without a name is left out', async () => {
  const phone = startPhone()
  // Neither the entry with a null name nor the null entry may break the list; of three items, one
  // button remains.
  const items = [{ id: '1', name: null }, null, { id: '2', name: 'Bazar' }]
  await phone.breakBackEnd({ match: '/seller', body: { items } })
  phone.draw(<LocalSellersPage deepLink={{ queryParams: place }} />)
  expect(await screen.findByText('Bazar')).toBeTruthy()
  expect(screen.getAllByRole('button')).toHaveLength(1)
})

test('a search that failed is no search without shops, and can be tried again', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const phone = startPhone()
  await phone.breakBackEnd({ match: '/seller', body: { items: [{ id: '2', name: 'Bazar' }] } })
  // This failure answers one request and then gives way to the good answer set above, so the first
  // search fails and the retry finds Bazar.
  await phone.breakBackEnd({ match: '/seller', status: 500, times: 1 })
  phone.draw(<LocalSellersPage deepLink={{ queryParams: place }} />)
  const retry = await screen.findByText(/^tentar novamente$/i)
  expect(screen.queryByText('nenhum resultado encontrado')).toBeNull()
  fireEvent.press(retry)
  expect(await screen.findByText('Bazar')).toBeTruthy()
})
