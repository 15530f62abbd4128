/*
 * Checks that a coupon isn't lost when it is applied around the time a new session opens. The
 * tests hold back the answers of the back end, press the button at a chosen moment and then let
 * the answers go. They follow the coupon from its own page to the basket's summary.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { idle, startBaskets } from '../../../testing/baskets'
import { getCurrentRoute } from '../navigation/navigation'
import { queryCache } from '../session/queryCache'

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation()
  // The cache outlives a single test, so an earlier session could otherwise answer for the next
  // one.
  queryCache().clear()
})
afterEach(() => jest.restoreAllMocks())

test.each([
  ['before a new session is asked for', { isEarly: true }],
  ['while a new session opens', {}],
  ['while a new session fails at first', { fault: { match: 'session/create', status: 503, times: 1 } }],
])('a coupon that is applied %s shows at once, and then in the basket', async (_case, given) => {
  // The cases differ in two points: whether the press comes before appear, and whether the
  // session's first request fails.
  const { isEarly, fault } = { isEarly: false, fault: undefined, ...given }
  const { shell, open, appear, holdBackEnd, breakBackEnd } = startBaskets({ brand: 'ovra', customer: 'iara' })
  open({ configs: { maxQueryRetries: 1 } })
  fireEvent.press(await screen.findByLabelText('Resumo do pedido'))
  fireEvent.press(screen.getByText('aplicar'))
  fireEvent.changeText(screen.getByPlaceholderText('Cupom'), 'CASA10')
  await idle()

  // Set only now, so that the basket's first load has succeeded and the fault meets the new
  // session. It strikes once, and the single retry allowed above then gets through.
  if (fault) await breakBackEnd(fault)
  // Both paths are held before anything is sent, so the press is sure to fall before the answers.
  const answers = ['session/create', 'session/action'].map((path) => holdBackEnd(path))
  const apply = () => fireEvent.press(screen.getByText('aplicar'))
  if (isEarly) apply()
  appear()
  // One running query shows that the new session has been asked for and is still open.
  await waitFor(() => expect(queryCache().isFetching()).toBe(1))
  if (!isEarly) apply()
  answers.forEach((answer) => answer())
  expect(await screen.findByText('remover')).toBeOnTheScreen()
  await idle()
  // Once everything has settled the customer is still on the coupon page, so the late answers
  // caused no navigation.
  expect(getCurrentRoute()).toBe('TICKET')
  act(() => shell.back())
  expect(await screen.findByText('- R$ 213,88')).toBeOnTheScreen()
})

test('a suggested coupon that is applied while a new session opens shows, too', async () => {
  const { shell, open, appear, holdBackEnd } = startBaskets({ brand: 'ovra', customer: 'iara' })
  open({ configs: { enableCouponPromotion: true } })
  fireEvent.press(await screen.findByText('ver cupons'))
  const apply = await screen.findByText('aplicar')
  await idle()
  // Held only after the page has settled, so the button on screen belongs to the old session while
  // the new one opens.
  const answer = holdBackEnd('session/create')
  appear()
  await waitFor(() => expect(queryCache().isFetching()).toBe(1))
  fireEvent.press(apply)
  answer()
  expect(await screen.findByText('remover')).toBeOnTheScreen()
  act(() => shell.back())
  fireEvent.press(screen.getByLabelText('Resumo do pedido'))
  // Any discount will do here, since the pattern checks only the sign and the currency.
  expect(await screen.findByText(/^- R\$ /)).toBeOnTheScreen()
})
