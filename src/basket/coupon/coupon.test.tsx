import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { getCurrentRoute } from '../navigation/navigation'
import { queryCache } from '../session/queryCache'

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation()
  queryCache().clear()
})
afterEach(() => jest.restoreAllMocks())

test.each([
  ['before a new session is asked for', { isEarly: true }],
  ['while a new session opens', {}],
  ['while a new session fails at first', { fault: { match: 'session/create', status: 503, times: 1 } }],
])('a coupon that is applied %s shows at once, and then in the basket', async (_case, given) => {
  const { isEarly, fault } = { isEarly: false, fault: undefined, ...given }
  const { shell, open, holdBackEnd, breakBackEnd } = startPhone({ brand: 'ovra', customer: 'iara' })
  const appear = () =>
    act(() => shell.emit('screenDidAppear', { screen_id: 'Basket-1', module_name: 'Basket' }))
  const isIdle = () => waitFor(() => expect(queryCache().isFetching() + queryCache().isMutating()).toBe(0))
  open('Basket', { configs: { maxQueryRetries: 1 } })
  appear()
  fireEvent.press(await screen.findByLabelText('Resumo do pedido'))
  fireEvent.press(screen.getByText('aplicar'))
  fireEvent.changeText(screen.getByPlaceholderText('Cupom'), 'CASA10')
  await isIdle()

  if (fault) await breakBackEnd(fault)
  const answers = ['session/create', 'session/action'].map((path) => holdBackEnd(path))
  const apply = () => fireEvent.press(screen.getByText('aplicar'))
  if (isEarly) apply()
  appear()
  await waitFor(() => expect(queryCache().isFetching()).toBe(1))
  if (!isEarly) apply()
  answers.forEach((answer) => answer())
  expect(await screen.findByText('remover')).toBeOnTheScreen()
  await isIdle()
  expect(getCurrentRoute()).toBe('TICKET')
  act(() => shell.back())
  expect(await screen.findByText('- R$ 213,88')).toBeOnTheScreen()
})
