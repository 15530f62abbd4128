import { act, fireEvent, screen, within } from '@testing-library/react-native'
import { startPhone, type PhoneOptions } from '../../../testing/phone'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

function openBooks(options?: PhoneOptions) {
  const phone = startPhone({ brand: 'teka', customer: 'ana', ...options })
  const id = phone.shell.credentials().customerId
  for (const lesson of ['SwipeOnboarding', 'OnboardingLike', 'DislikeOnboarding'])
    phone.shell.storage[`@TinderSkip${lesson}ByCustomerId:${id}:livros`] = '1'
  phone.shell.openLink('teka://explore?sitePage=livros')
  return { ...phone, id }
}
async function choose(genre: string) {
  fireEvent.press(await screen.findByLabelText(genre))
  fireEvent.press(screen.getByText('Manda livros!'))
}
/** Waits for the cards; here it is the test that measures them. */
const dealt = async () =>
  fireEvent(await screen.findByTestId('card-stack'), 'layout', { nativeEvent: { layout: { height: 300 } } })
const topCard = () =>
  within(screen.getByTestId('card-on-top')).getByLabelText(/./).props.accessibilityLabel as string

async function playToTheEnd() {
  const titles: string[] = []
  while (screen.queryByTestId('card-on-top')) {
    titles.push(topCard())
    fireEvent.press(screen.getByRole('button', { name: 'Não curti' }))
    await act(() => jest.advanceTimersByTimeAsync(1000))
  }
  return titles
}

test('deals each book of the chosen genre once, then asks for a genre anew, which may be the same', async () => {
  const { shell, id } = openBooks()
  await choose('Terror')
  await dealt()
  const titles = await playToTheEnd()
  expect(titles.length).toBe(6)
  expect(new Set(titles).size).toBe(6)
  expect(shell.storage[`@EXPLORE_SAVED_CUSTOMER_CLUSTERS_IDS:LIVROS:${id}`]).toBe('["terror"]')

  fireEvent.press(await screen.findByText('Atualizar'))
  await choose('Terror')
  await dealt()
  expect(titles).toContain(topCard())
})

test('the settings may have books found by tag, which keeps a choice of its own', async () => {
  const phone = startPhone({ brand: 'teka', customer: 'ana' })
  phone.open('ExploreTeka', {
    deepLink: { queryParams: { sitePage: 'livros' } },
    configs: { books_tinder_by_tag: true },
  })
  await choose('Poesia')
  await screen.findByTestId('card-stack')
  const asked = (await phone.requests()).filter(({ path }) => path === '/search/search')
  expect(asked[0]?.query.filter).toContain('"id":"tag"')
})
