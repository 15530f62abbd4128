import { startPhone } from '../../../testing/phone'
import type { CrashReporter } from '../../platform/crashReporter'

let bound: unknown[]
let crash: { bugsnagSetUser: () => Promise<void>; bugsnagClearUser: () => Promise<void> }
let shell: ReturnType<typeof startPhone>['shell']
const asked = () => shell.calls.filter(({ operation }) => operation === 'getUser').length

beforeEach(async () => {
  jest.useFakeTimers()
  jest.isolateModules(() => (crash = require('./bindUser') as typeof crash))
  shell = startPhone({ customer: 'ana' }).shell
  await jest.advanceTimersByTimeAsync(0)
  shell.calls.length = 0
  bound = []
  globalThis.bugsnag = {
    setUser: (id?: string) => bound.push(id),
    clearUser: () => bound.push('nobody'),
  } as unknown as CrashReporter
})
afterEach(() => jest.useRealTimers())

test('binds the customer, and again only after a second', async () => {
  await crash.bugsnagSetUser()
  jest.advanceTimersByTime(500)
  await crash.bugsnagSetUser()
  expect(asked()).toBe(1)
  jest.advanceTimersByTime(700)
  await crash.bugsnagSetUser()
  expect(bound).toEqual(['7001', '7001'])
})

test('a logout takes back a binding that still waits for the shell', async () => {
  const pending = crash.bugsnagSetUser()
  await crash.bugsnagClearUser()
  await pending
  expect(bound).toEqual(['nobody'])
})

test('a logout right after another login is not dropped', async () => {
  await crash.bugsnagClearUser()
  await crash.bugsnagSetUser()
  await crash.bugsnagClearUser()
  await crash.bugsnagClearUser()
  expect(bound).toEqual(['nobody', '7001', 'nobody'])
})

test('a failing shell is only logged', async () => {
  const log = jest.spyOn(console, 'warn').mockImplementation()
  shell.modules.ShellEventManager!.getUser = () => Promise.reject(new Error('sem sessão'))
  await crash.bugsnagSetUser()
  expect(log).toHaveBeenCalledWith('bugsnagSetUser error: ', 'sem sessão')
  expect(bound).toEqual([])
  log.mockRestore()
})
