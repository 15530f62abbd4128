import { act } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import type { CrashReporter } from '../../platform/crashReporter'
import { type followCustomer, logIn, onCustomerChange } from '.'

test('a customer who was logged in before the start stands in crash reports, and no token is renewed for it', async () => {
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

test('going on after the login, and hearing once of each change of the customer', async () => {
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
