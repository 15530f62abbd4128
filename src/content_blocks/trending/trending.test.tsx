import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { ZembaGoogleTrending } from './ZembaGoogleTrending'

const topics = {
  googleTrendingTopic1: 'TVs',
  googleTrendingTopic3: 'Cozinha',
  googleTrendingTopic5: 'Mochilas',
}
const start = () => {
  const phone = startPhone()
  phone.draw(<ZembaGoogleTrending componentData={topics} screenName="hotsite" />)
  return phone
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('shows the products of the topic pressed last, and opens one after the sheet has gone', async () => {
  const { holdBackEnd, shell, requests } = start()
  const answer = holdBackEnd('/contentTop1/')
  fireEvent.press(screen.getByText('TVs'))
  fireEvent.press(screen.getByText('Cozinha'))
  const product = (await screen.findAllByText(/^Cafeteira|^Fritadeira|^Liquidificador/))[0]!
  await act(async () => answer())
  expect(screen.queryByText(/^Boneca|^Carrinho/)).toBeNull()
  expect((await requests()).map(({ path }) => path)).toContain(
    '/publications/tessik-api/publication/app/contentBottom1/pilostra/hotsite/booktrends',
  )
  fireEvent.press(product)
  await waitFor(() => expect(shell.links).toEqual([expect.stringMatching(/^pilo:\/\/produto\/\d+/)]))
})

test('products that can’t be had are asked for again', async () => {
  const { breakBackEnd } = start()
  await breakBackEnd({ match: 'booktrends', status: 500, times: 1 })
  fireEvent.press(screen.getByText('Cozinha'))
  fireEvent.press(await screen.findByText(/tentar novamente/i))
  expect(await screen.findAllByText(/^Cafeteira|^Fritadeira|^Liquidificador/)).not.toHaveLength(0)
})

test('further topics show when asked for, and lead nowhere', async () => {
  const { requests } = start()
  expect(screen.queryByText('Mochilas')).toBeNull()
  fireEvent.press(screen.getByText('Veja mais assuntos'))
  fireEvent.press(screen.getByText('Mochilas'))
  expect(await requests()).toEqual([])
  fireEvent.press(screen.getByText('Mostrar menos'))
  expect(screen.queryByText('Mochilas')).toBeNull()
})
