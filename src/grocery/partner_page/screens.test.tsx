/*
 * Drives the two partner screens on a simulated phone, with page events fired by hand on the
 * mocked web view. The tests look at three things: how many web views are mounted, which address
 * the last one has, and how often the shell was asked to close its container. Together these tell
 * leaving a grocery screen, where the container stays open, from closing the site's own screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { ToastAndroid } from 'react-native'
import { WebView } from 'react-native-webview'
import { startPhone, world } from '../../../testing/phone'

type Phone = ReturnType<typeof startPhone>
type Page = { source: { uri: string } }

const site = `${world}/grocery-site`
/**
 * `prepare` runs before the screen opens, so that it can change the back end or the login in time
 * for the first requests.
 */
async function open(name: string, props?: object, prepare?: (phone: Phone) => unknown) {
  const phone = startPhone({ brand: 'ovra', customer: 'ana' })
  await prepare?.(phone)
  phone.open(name, props)
  await act(phone.settled)
  return phone
}
const pages = () => screen.UNSAFE_queryAllByType(WebView)
/**
 * The last web view is the one on top, since screens are stacked in order. It is undefined when
 * none is mounted.
 */
const shown = () => (pages().at(-1)?.props as Page | undefined)?.source.uri
/**
 * `url` stands for the page that sends the message, which is what decides whether the message
 * counts.
 */
const post = (url: string, message: object) =>
  fireEvent(pages().at(-1)!, 'message', { nativeEvent: { data: JSON.stringify(message), url } })
const closings = ({ shell }: Phone) =>
  shell.calls.filter(({ operation }) => operation === 'closeShellContainer').length

test('a market’s page hears its site, and closes where the app has a screen of its own', async () => {
  const phone = await open('FennuMarket')
  const openMarket = async () => {
    fireEvent.press(screen.getByText('Esquina Já'))
    await act(phone.settled)
  }
  await openMarket()
  expect(shown()).toBe(`${site}/produtos/esquina-ja/?v=1.1&api_token=mercado-7001&menu_disabled=true`)
  // Neither sender is the partner's site, so the page must stay open. The second one shares
  // `world` with the site, so matching that much isn't enough.
  post('https://bank.example/', { type: 'closeWindow' })
  post(`${world}/grocery-bank/pagar`, { type: 'closeWindow' })
  expect(pages()).toHaveLength(1)

  const moved = { type: 'changeUrl', data: `${site}/mercados?tipo=1` }
  post(site, moved)
  expect(pages()).toHaveLength(0)
  await openMarket()
  post(site, { type: 'closeWindow' })
  expect(pages()).toHaveLength(0)
  // Both ways of leaving went back to the market list; the container itself was never closed.
  expect(closings(phone)).toBe(0)
})

test('a page that doesn’t come can be tried again, or left', async () => {
  const phone = await open('FennuMarket')
  fireEvent.press(screen.getByText('Esquina Já'))
  await act(phone.settled)
  const answer = (statusCode: number) =>
    fireEvent(pages().at(-1)!, 'httpError', { nativeEvent: { statusCode }, persist: () => undefined })
  // A 404 leaves the page showing, while a 503 replaces it with the retry view.
  answer(404)
  expect(pages()).toHaveLength(1)
  answer(503)
  expect(pages()).toHaveLength(0)
  fireEvent.press(screen.getByText('tentar novamente'))
  expect(pages()).toHaveLength(1)
  answer(503)
  fireEvent.press(screen.getByText('voltar'))
  expect(screen.queryByText('tentar novamente')).toBeNull()
  expect(closings(phone)).toBe(0)
})

test('who logs out on the site goes on as a visitor, with no way back to the page from before', async () => {
  const phone = await open('FennuMarket')
  fireEvent.press(screen.getByText('ajuda'))
  await act(phone.settled)
  // Kept to compare instances: after the logout the web view must be a new one, as a mere change
  // of address would keep the old history.
  const before = pages().at(-1)
  post(site, { type: 'changeUrl', data: `${site}/logout` })
  expect(shown()).toBe(`${site}/ajuda?v=1.1`)
  expect(pages().at(-1)).not.toBe(before)
})

test('the site on a screen of its own steps back before it closes', async () => {
  const phone = await open('FennuMarketWebView', { deepLink: { path: '@evil.example', query: 'a=1' } })
  expect(shown()).toBe(`${site}/@evil.example?a=1&api_token=mercado-7001&v=1.2`)
  const moveTo = (url: string) => post(site, { type: 'changeUrl', data: url })

  // Its second page is still loading.
  fireEvent(pages().at(-1)!, 'loadProgress', { nativeEvent: { canGoBack: true } })
  // The shell's back key must step back in the page, since the progress event has just said that
  // it can.
  act(() => phone.shell.back())
  expect(closings(phone)).toBe(0)
  moveTo(`${site}/ajuda`)
  post(site, { type: 'back' })
  act(() => phone.shell.back())
  expect(closings(phone)).toBe(0)
  // Same path as the opening address with another query, so this counts as being back on the first
  // page. The `back` message that was ignored on `/ajuda` now closes the container.
  moveTo(`${site}/@evil.example?b=2`)
  post(site, { type: 'back' })
  expect(closings(phone)).toBe(1)
})

test('another customer gets the site with a token of his own', async () => {
  const phone = await open('FennuMarketWebView')
  act(() => phone.shell.login('bruno'))
  // The first customer's page must be gone at once, before the new login has settled.
  expect(pages()).toHaveLength(0)
  await act(phone.settled)
  expect(shown()).toBe(`${site}/mercados?api_token=mercado-7002&v=1.2`)
})

// The number is how many toasts are expected: a refused login closes the screen silently, and only
// a failed token request is told.
test.each<[string, number, (phone: Phone) => unknown]>([
  ['a login that is refused', 0, ({ shell }) => (shell.nextLogin = null)],
  [
    'a token that doesn’t come, which is told,',
    1,
    ({ breakBackEnd }) => breakBackEnd({ match: 'auth/ovrana', status: 503 }),
  ],
])('%s closes that screen', async (_case, messages, prepare) => {
  // Clears the count, so that calls from an earlier row don't add to this one.
  const toast = jest.spyOn(ToastAndroid, 'show').mockClear()
  const phone = await open('FennuMarketWebView', {}, prepare)
  expect(closings(phone)).toBe(1)
  expect(pages()).toHaveLength(0)
  expect(toast).toHaveBeenCalledTimes(messages)
})
