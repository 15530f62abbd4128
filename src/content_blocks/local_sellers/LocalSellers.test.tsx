/*
 * Walks through the finder as a customer would, on a phone and a back end that startPhone stands
 * in for. Each test draws LocalSellers and presses texts on the screen; some then hold back or
 * break the answer for the cities, to see what becomes of the open list and of the choice made
 * before. The search by name is tested directly, without a screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { passASecond } from '../../../testing/passASecond'
import { startPhone } from '../../../testing/phone'
import { LocalSellers } from './LocalSellers'
import { withName } from './withName'

// void keeps the spy from being returned: Jest expects a hook to return nothing or a promise.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

/** Presses a row of the finder or an entry of its open list; a second press too soon would count as a double tap. */
async function press(text: string) {
  // findByText waits for lists that are still loading, and fails when the text stands in more than
  // one place.
  const row = await screen.findByText(text)
  passASecond()
  fireEvent.press(row)
}
const states = 'Selecione o seu estado'
const cities = 'Selecione a sua cidade'
const categories = 'Selecione a categoria'

test('leads from a state to its shops, and to none before all is chosen', async () => {
  const { shell, draw } = startPhone()
  draw(<LocalSellers />)
  // No state is chosen yet, so neither this press nor the next may have an effect.
  await press(cities)
  await press('ENCONTRAR LOJAS')
  await press(states)
  await press('São Paulo')
  await press(cities)
  await press('Campinas')
  await press(categories)
  await press('Móveis e Decoração')
  await press('ENCONTRAR LOJAS')
  // Exactly one link: had the early press on the button worked, there would be two.
  await waitFor(() => expect(shell.links).toHaveLength(1))
  const link = new URL(shell.links[0] ?? '')
  expect(link.href).toMatch(/^pilo:\/\/navigation\/hotsite\/lojistas-locais\?/)
  // Each part travels as JSON. A state has a short id beside its name, while a city has its name
  // for both.
  expect(JSON.parse(link.searchParams.get('state') ?? '')).toEqual({ id: 'SP', name: 'São Paulo' })
  expect(JSON.parse(link.searchParams.get('city') ?? '')).toEqual({ id: 'Campinas', name: 'Campinas' })
})

test('a late answer stays out of the list that was opened after it', async () => {
  const { draw, holdBackEnd } = startPhone()
  draw(<LocalSellers />)
  await press(states)
  await press('São Paulo')
  // Holds the cities back until answer is called, so the list can be closed and another opened
  // meanwhile.
  const answer = holdBackEnd('/cities')
  await press(cities)
  // Several elements may carry this label; the last one is pressed.
  fireEvent.press(screen.getAllByLabelText(/voltar/i).at(-1)!)
  await press(states)
  // act lets the updates set off by the answer finish before the checks.
  await act(async () => answer())
  expect(await screen.findByText('Paraná')).toBeTruthy()
  await waitFor(() => expect(screen.queryByText('Campinas')).toBeNull())
})

test('another state takes the city away', async () => {
  const { draw } = startPhone()
  draw(<LocalSellers />)
  await press(states)
  await press('Minas Gerais')
  await press(cities)
  await press('Belo Horizonte')
  await press(states)
  await press('Paraná')
  await waitFor(() => expect(screen.queryByText('Belo Horizonte')).not.toBeOnTheScreen())
})

test('what is no longer offered is no longer chosen', async () => {
  const { draw, breakBackEnd } = startPhone()
  draw(<LocalSellers />)
  await press(states)
  await press('São Paulo')
  await press(cities)
  await press('Campinas')
  // Broken only now, because the city first had to be chosen from a working list.
  await breakBackEnd({ match: '/cities', body: { items: [] } })
  await press(cities)
  expect(await screen.findByText('nenhum resultado encontrado')).toBeTruthy()
  // A successful but empty answer takes the city away, from its row too; the state stays.
  expect(screen.queryByText('Campinas')).toBeNull()
  expect(screen.getByText('São Paulo')).toBeTruthy()
})

test('an outage takes no choice away, and the list can be asked for again', async () => {
  const { draw, breakBackEnd } = startPhone()
  draw(<LocalSellers />)
  await press(states)
  await press('São Paulo')
  await press(cities)
  await press('Campinas')
  // Fails a single time, so that the retry below gets a proper answer.
  await breakBackEnd({ match: '/cities', status: 500, times: 1 })
  await press(cities)
  const retry = await screen.findByText(/^tentar novamente$/i)
  // Unlike an empty answer, a failed one says nothing about what is offered, so the choice stays.
  expect(screen.getByText('Campinas')).toBeTruthy()
  expect(screen.queryByText('nenhum resultado encontrado')).toBeNull()
  fireEvent.press(retry)
  // In its row, and in the list again.
  await waitFor(() => expect(screen.getAllByText('Campinas')).toHaveLength(2))
})

// The spellings differ in case and accent; the last writes the ã as an a followed by a combining
// tilde.
test.each(['sao', 'Sao', 'SÃO', 'sa\u0303o'])('finds São Jorge by %s', (text) => {
  // The third seller has no name, and the search must pass over it without failing.
  const sellers = [{ id: '1', name: 'São Jorge' }, { id: '2', name: 'Bazar' }, { id: '3' }]
  expect(withName(sellers as Parameters<typeof withName>[0], text)).toEqual([sellers[0]])
})
