import { act, screen } from '@testing-library/react-native'
import { screenProperties } from '../../preview/shell'
import { passASecond } from '../../testing/passASecond'
import { startPhone, world, type PhoneOptions } from '../../testing/phone'
import { AccountScreens } from './MyAccount'
import { openAccount } from './openAccount'

type Phone = ReturnType<typeof startPhone>

const newest = /^Smartphone Zelmo Nova/

/** A visitor opens the account. The shell answers the login only when `refuse` is called. */
async function openAsVisitor() {
  const phone = startPhone()
  const { shell } = phone
  let answer = (_login: { logged: boolean }) => {}
  shell.modules.Navigation!.requestLogin = () => new Promise((resolve) => (answer = resolve))
  passASecond()
  shell.openLink('pilo://orders')
  await screen.findByText('Faça login')
  await act(phone.settled)
  const refuse = () => {
    answer({ logged: false })
    return act(phone.settled)
  }
  const closings = () => shell.calls.filter(({ operation }) => operation === 'closeShellContainer').length
  const comeToFront = (id: string) => act(async () => shell.emit('screenDidAppear', { screen_id: id }))
  return { ...phone, refuse, closings, comeToFront }
}

test('a login that is refused late closes the account, and never the screen above it', async () => {
  const { refuse, closings, comeToFront } = await openAsVisitor()
  await comeToFront('Hotsite-1')
  await refuse()
  expect(closings()).toBe(0)
  await comeToFront('MyAccount-1')
  expect(closings()).toBe(1)
})

test('a login that is refused after the account was left closes nothing', async () => {
  const { refuse, closings } = await openAsVisitor()
  screen.unmount()
  await refuse()
  expect(closings()).toBe(0)
})

test('a login that is refused after another one shows the account, even before the shell tells of that one', async () => {
  const { refuse, closings, shell } = await openAsVisitor()
  shell.emit = () => undefined
  shell.login('ana')
  await refuse()
  expect(await screen.findByText(newest)).toBeTruthy()
  expect(closings()).toBe(0)
})

test('a login that was refused below another screen doesn’t close the account of who has logged in there', async () => {
  const { refuse, closings, comeToFront, shell } = await openAsVisitor()
  await comeToFront('Hotsite-1')
  await refuse()
  // The shell hasn't told of it yet.
  shell.customer = 'ana'
  await comeToFront('MyAccount-1')
  expect(await screen.findByText(newest)).toBeTruthy()
  expect(closings()).toBe(0)
})

test('a shell that fails once to say who is here asks no customer to log in', async () => {
  const { shell } = startPhone({ customer: 'ana' })
  const { ShellEventManager } = shell.modules
  ShellEventManager!.getCredentials = jest
    .fn(ShellEventManager!.getCredentials)
    .mockImplementationOnce(() => Promise.reject(new Error('Ocupado')))
  shell.openLink('pilo://orders')
  expect(await screen.findByText(newest)).toBeTruthy()
  expect(shell.calls.map(({ operation }) => operation)).not.toContain('requestLogin')
})

test.each<[string, PhoneOptions, (phone: Phone) => void, string | RegExp]>([
  ['logs in', {}, ({ shell }) => shell.login('ana'), newest],
  ['logs out', { customer: 'ana' }, ({ shell }) => shell.logout(), 'Faça login'],
  ['gives the phone on', { customer: 'ana' }, ({ shell }) => shell.login('bruno'), /^Você ainda não fez/],
])('who %s while the account opens sees what is theirs', async (_case, options, change, shown) => {
  const phone = startPhone(options)
  phone.shell.nextLogin = null
  const properties = screenProperties({ brand: 'pilo', screen: 'MyAccount', backEnds: world })
  const start = await openAccount(properties as object)
  change(phone)
  phone.draw(<AccountScreens {...start} />)
  expect(await screen.findByText(shown)).toBeTruthy()
})
