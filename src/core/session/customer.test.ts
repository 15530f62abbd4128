import { act } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import type { CrashReporter } from '../../platform/crashReporter'
import {
  currentCustomer,
  type followCustomer,
  logIn,
  mirrorSession,
  onCustomerChange,
  openSession,
  type Session,
} from '.'

test('a customer already logged in at start-up is named in crash reports, without renewing the token', async () => {
  const { shell } = startPhone({ customer: 'ana' })
  await act(async () => {})
  const bound: unknown[] = []
  globalThis.bugsnag = {
    setUser: (id?: string) => bound.push(id),
    clearUser: () => bound.push('nobody'),
  } as unknown as CrashReporter
  await jest.isolateModulesAsync(async () => {
    await (require('.') as { followCustomer: typeof followCustomer }).followCustomer()
    await act(async () => {})
  })
  shell.logout()
  expect(bound).toEqual(['7001', 'nobody'])
  expect(shell.calls.map(({ operation }) => operation)).not.toContain('getToken')
})

test('logIn tells whether somebody logged in, and each change of customer is reported once', async () => {
  const { shell } = startPhone()
  const heard: string[] = []
  const following = onCustomerChange((customerId) => heard.push(customerId))
  shell.nextLogin = null
  expect(await logIn('HOME')).toBe(false)
  shell.nextLogin = 'bruno'
  expect(await logIn('HOME')).toBe(true)
  shell.login('bruno')
  shell.login('ana')
  shell.logout()
  shell.logout()
  following.remove()
  shell.login('ana')
  expect(heard).toEqual(['7002', '7001', ''])
})

test('a store of a feature mirrors the session, whichever way the shell tells of it', async () => {
  const { shell } = startPhone()
  const held: Session[] = []
  const changed: unknown[] = []
  const mirror = mirrorSession((session, before) => {
    held.push(session)
    changed.push(before?.customerId)
  })
  openSession({ customerId: '', token: '', temporaryWishlistId: 'lista-1' })
  shell.login('ana')
  shell.renewToken()
  shell.emit('refreshToken', { token: shell.credentials().token })
  shell.renewToken()
  await currentCustomer()
  // The session that a screen was opened with is older than the current one.
  openSession({ customerId: '', token: '' })
  mirror.remove()
  shell.logout()
  const ana = { customerId: '7001', temporaryWishlistId: 'lista-1' }
  expect(held).toEqual([
    { customerId: '', token: '', temporaryWishlistId: '' },
    { customerId: '', token: '', temporaryWishlistId: 'lista-1' },
    { ...ana, token: 'segredo-da-ana' },
    { ...ana, token: 'segredo-da-ana-1' },
    { ...ana, token: 'segredo-da-ana-2' },
  ])
  expect(changed).toEqual([undefined, '', '', '7001', '7001'])
})

test('an answer that the shell gave before a logout changes nothing', async () => {
  const { shell } = startPhone({ customer: 'ana' })
  const asked = currentCustomer()
  shell.logout()
  expect(await asked).toEqual({ customerId: '', token: '' })
})
