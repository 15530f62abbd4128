/*
 * Plays the game through the whole app, from the tab to the list of likes, with fake timers and a
 * simulated phone. `openFinds` fills the storage, draws the app and opens the tab, and the tests
 * then press what a customer would press. They check both the screen and what was written to the
 * storage.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native'
import { exploreSettings } from '../../../preview/shell/exploreSettings'
import { startPhone, world } from '../../../testing/phone'
import { FourTabs } from '../editions/FourTabs'
import { Explore } from '../entry/Explore'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** Opens the game of the day for a customer with this best card; without one they have never played. */
async function openFinds(best?: number) {
  const phone = startPhone({ brand: 'teka', customer: 'ana' })
  const { customerId, token } = phone.shell.credentials()
  const { storage } = phone.shell
  // The storage has to be filled before the app is drawn, because the saved game is read when the
  // screen loads.
  storage[`@EXPLORE_SAVED_CUSTOMER_CLUSTERS_IDS:${customerId}`] = '["tecnologia"]'
  storage[`@EXPLORE_ONBOARDING_VIEWED:${customerId}`] = 'true'
  // These three entries put the game right after the cards: rules seen, cards turned, no deck
  // started. The first step shown is then the congratulations, and `best` becomes the size of the
  // deck.
  if (best)
    Object.assign(storage, {
      [`@TinderSkipOnboardingByCustomerId:${customerId}`]: '1',
      [`@TinderSortedByCustomerId:${customerId}`]: '1',
      [`@TinderNumberSortedByCustomerId:${customerId}`]: String(best),
    })
  const configs = { ...exploreSettings(world), brand: 'teka', screen_id: String(Math.random()) }
  phone.draw(<Explore Edition={FourTabs} customerId={customerId} token={token} configs={configs as never} />)
  fireEvent.press(await screen.findByRole('tab', { name: 'Achados do dia' }))
  const kept = (name: string) => storage[`@Tinder${name}ByCustomerId:${customerId}`]
  return { ...phone, kept }
}
/**
 * Runs inside `act`, so state updates from timers and promises are applied before the next check.
 * A time of 0 still lets pending promises finish.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
/**
 * Nothing is really laid out in a test, so the size has to be reported by hand.
 */
const measure = (name: string, height: number) =>
  fireEvent(screen.getByTestId(name), 'layout', { nativeEvent: { layout: { width: 320, height } } })

test('the highest of three cards, of nine, is what the day brings', async () => {
  const { kept } = await openFinds()
  fireEvent.press(await screen.findByText('Começar agora'))
  await wait(0)
  measure('cards', 0)
  const cards = screen.getAllByRole('button', { name: /^Carta \d$/ })
  expect(cards).toHaveLength(9)
  // Each of four cards is pressed twice: a second press must change nothing, and the fourth card
  // must not count. A turned card's label reads like "12 ofertas", from which `parseInt` takes 12.
  const turned = cards.slice(0, 4).map((card) => {
    fireEvent.press(card)
    fireEvent.press(card)
    return Number.parseInt(String(card.props.accessibilityLabel))
  })
  await wait(800)
  // Only the first three count, so whatever the fourth label yields is dropped here.
  const best = Math.max(...turned.slice(0, 3))
  expect(screen.getByText('Sua maior carta escolhida liberou:')).toBeTruthy()
  expect(screen.getByText(String(best))).toBeTruthy()
  expect(kept('NumberSorted')).toBe(String(best))
})

test("what was liked of the day's products is listed in its order, and is nobody else's", async () => {
  const { breakBackEnd, kept, shell } = await openFinds(3)
  // The first search fails and the next one works, which leads through the failure view and its
  // retry button.
  await breakBackEnd({ match: 'discountRange_60_80', status: 503, times: 1 })
  fireEvent.press(await screen.findByText('Ver ofertas'))
  fireEvent.press(await screen.findByText('Tentar novamente'))
  expect(await screen.findByText('3')).toBeTruthy()
  await wait(0)

  // A function and not a constant, since another card is on top after each judgement.
  const deck = () => within(screen.getByTestId('card-on-top'))
  const judge = async (way: string) => {
    const name = deck().getByLabelText(/./).props.accessibilityLabel as string
    fireEvent.press(screen.getByRole('button', { name: way }))
    // The second press comes while the card is still leaving and must not judge the next one.
    fireEvent.press(screen.getByRole('button', { name: way }))
    await wait(300)
    return name
  }
  measure('card-stack', 300)
  const first = await judge('Curti')
  fireEvent.press(screen.getByText('OK, entendi'))
  await judge('Não curti')
  fireEvent.press(screen.getByText('OK, entendi'))
  expect(screen.getByText('Último produto!')).toBeTruthy()
  // Of the indexes 2, 1 and 0, the first was liked and the second disliked, so index 0 is next and
  // the likes are [2].
  expect([kept('ProductIndex'), kept('likedProductsIndexes')]).toEqual(['0', '[2]'])
  const last = await judge('Curti')
  expect(screen.getByText('Produtos curtidos do dia')).toBeTruthy()
  const rows = screen.getAllByLabelText(/./).map((row) => row.props.accessibilityLabel as string)
  // Other labelled elements are filtered out, so the comparison checks just the order of the two
  // liked products.
  expect(rows.filter((name) => [first, last].includes(name))).toEqual([first, last])

  // The other customer has no saved game and must therefore start with the rules, not with this
  // list.
  act(() => shell.login('bruno'))
  expect(await screen.findByText('Começar agora')).toBeTruthy()
})
