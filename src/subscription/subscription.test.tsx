import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../testing/phone'
import type { ScreenConfigs } from '../core/config'
import { canRenew, elapsedShare, partsOffers, type Subscription } from './subscriptionRules'

const configs = (more = {}): ScreenConfigs => ({ module_name: 'Dorer', brand: 'pilo', ...more })
const subscription = (status: string, type: string, remaining: number | null, canceledPrime = false) =>
  ({ status, type, remaining, canceledPrime }) as Subscription

test.each([
  ['a paid one long before its end', subscription('ACTIVE', 'STANDARD', 200), {}, 0, false, true],
  ['a paid one near its end', subscription('ACTIVE', 'STANDARD', 45), {}, 0.25, true, true],
  ['a paid one that ended', subscription('EXPIRED', 'STANDARD', null), {}, 1, true, false],
  ['a trial', subscription('ACTIVE', 'TRIAL', 10), {}, 2 / 3, false, true],
  ['a trial that will not be renewed', subscription('ACTIVE', 'TRIAL', 10, true), {}, 2 / 3, true, true],
  ['a trial that ended', subscription('EXPIRED', 'TRIAL', null), {}, 1, true, true],
  ['a trial of another length', subscription('ACTIVE', 'TRIAL', 10), { primePeriod: '20' }, 0.5, false, true],
  ['a trial of nonsense length', subscription('ACTIVE', 'TRIAL', 15), { primePeriod: 'x' }, 0.5, false, true],
])('%s: its bar, its renewal and its line', (_case, given, settings, share, renews, parts) => {
  expect(elapsedShare(given, configs(settings))).toBeCloseTo(share)
  expect(canRenew(given, configs(settings))).toBe(renews)
  expect(partsOffers(given, configs(settings))).toBe(parts)
})

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

const day = 86_400_000
const answers = async (status: string, primeType: string, days: number, _warnings: object[] = []) => {
  const phone = startPhone({ customer: 'ana' })
  const date = (from: number) => new Date(Date.now() + from * day).toISOString()
  const detail = { startDate: date(-20), expiration: date(days), orderId: '02/7', _warnings }
  await phone.breakBackEnd({ match: '7001/subscription', body: { subscriptions: [{ status, primeType }] } })
  await phone.breakBackEnd({ match: 'customer-prime/7001?', body: detail })
  phone.open('Dorer')
  return phone
}

test('a trial can be left: the dialog closes first, then the order opens', async () => {
  const phone = await answers('ACTIVE', 'TRIAL', 10.5)
  expect(await screen.findByText(/será cobrado R\$79,90/)).toBeTruthy()
  fireEvent.press(screen.getByText('não quero continuar com o prime'))
  fireEvent.press(await screen.findByText('continuar cancelamento'))
  expect(phone.shell.links).toEqual([])
  await waitFor(() => expect(phone.shell.links).toEqual(['pilo://orders/02%2F7']), { timeout: 2000 })
})

test.each([
  [1.5, 'resta', '1 dia'],
  [2.5, 'restam', '2 dias'],
])('%d days before its end it tells what is left', async (days, verb, left) => {
  await answers('ACTIVE', 'TRIAL', days)
  expect(await screen.findByText(left)).toBeTruthy()
  expect(screen.getByText(verb)).toBeTruthy()
})

test('one that ended can be bought again', async () => {
  const phone = await answers('EXPIRED', 'STANDARD', -3)
  expect(await screen.findByText('Poxa... sua assinatura Dorer acabou.')).toBeTruthy()
  const buy = screen.getByText('voltar a ser prime')
  fireEvent.press(buy)
  fireEvent.press(buy)
  expect(phone.shell.cart).toMatchObject([{ productId: '123064418', skipServiceSelling: true }])
})

test('a customer without a subscription is sent to the page that sells it', async () => {
  const phone = startPhone({ customer: 'bruno' })
  phone.open('Dorer')
  await waitFor(() => expect(phone.shell.links).toEqual(['pilo://navigation/prime']))
  expect(phone.shell.calls).toContainEqual(expect.objectContaining({ operation: 'closeShellContainer' }))
  expect((await phone.requests()).filter(({ path }) => path.startsWith('/subscription'))).toEqual([])
})

test('another customer sees nothing of the previous one, and is sent away only once the screen is in front', async () => {
  const { shell, open } = startPhone({ customer: 'ana' })
  open('Dorer')
  const left = await screen.findByText('restam')
  act(() => shell.emit('screenDidAppear', { screen_id: 'Hotsite-1' }))
  act(() => shell.login('bruno'))
  expect(left).not.toBeOnTheScreen()
  expect(shell.calls).not.toContainEqual(expect.objectContaining({ operation: 'closeShellContainer' }))
  await act(async () => shell.emit('screenDidAppear', { screen_id: 'Dorer-1' }))
  await waitFor(() => expect(shell.links).toEqual(['pilo://navigation/prime']))
})

test('news of its end that comes late closes no other screen: the page waits until it is in front', async () => {
  const { shell, settled, open } = startPhone({ customer: 'ana' })
  open('Dorer')
  await screen.findByText('restam')
  const { ShellEventManager } = shell.modules
  let answer = () => {}
  ShellEventManager!.getUser = () => new Promise((resolve) => (answer = () => resolve({ isPrime: false })))
  const comeToFront = (id: string) => act(async () => shell.emit('screenDidAppear', { screen_id: id }))
  const tellEnd = async () => {
    answer()
    await act(settled)
    return shell.calls.filter(({ operation }) => operation === 'closeShellContainer').length
  }

  await comeToFront('Dorer-1')
  await comeToFront('Hotsite-1')
  expect(await tellEnd()).toBe(0)
  await comeToFront('Dorer-1')
  expect(await tellEnd()).toBe(1)
  expect(shell.links).toEqual(['pilo://navigation/prime'])
  // The shell may still report the page that it is closing.
  await comeToFront('Dorer-1')
  expect(await tellEnd()).toBe(1)
})

test('a trial that was cancelled on another screen shows that on return, and stays in place meanwhile', async () => {
  const phone = await answers('ACTIVE', 'TRIAL', 10.5)
  const leave = await screen.findByText('não quero continuar com o prime')
  const comeBack = () => act(async () => phone.shell.emit('screenDidAppear', { screen_id: 'Dorer-1' }))
  const match = 'customer-prime/7001?'
  await phone.breakBackEnd({ match, status: 500, times: 1 })
  await comeBack()
  await act(phone.settled)
  expect(leave).toBeOnTheScreen()

  const body = {
    expiration: new Date(Date.now() + 10.5 * day).toISOString(),
    orderId: '02/7',
    _warnings: [{ code: 'TRIAL_RENOVATION_CANCELED' }],
  }
  await phone.breakBackEnd({ match, body })
  const answer = phone.holdBackEnd(match)
  await comeBack()
  expect(leave).toBeOnTheScreen()
  answer()
  expect(await screen.findByText('continuar com o prime')).toBeOnTheScreen()
  expect(leave).not.toBeOnTheScreen()
})

test('a failure offers the way back', async () => {
  const phone = startPhone({ customer: 'ana' })
  await phone.breakBackEnd({ match: '7001/subscription', body: {} })
  phone.open('Dorer')
  fireEvent.press(await screen.findByText('VOLTAR'))
  expect(phone.shell.calls.at(-1)).toMatchObject({ operation: 'closeShellContainer' })
})
