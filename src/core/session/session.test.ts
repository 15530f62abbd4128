import { act, renderHook, waitFor } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { ConnectionStore } from './ConnectionStore'
import { getLoginStore, LoginStore, useLogin } from './LoginStore'

const setOnline = (isConnected: boolean) =>
  DeviceEventEmitter.emit('netInfo.networkStatusDidChange', { isConnected, isInternetReachable: isConnected })

function startSession(options: Parameters<typeof startPhone>[0]) {
  const phone = startPhone(options)
  const shellCalls = () => phone.shell.calls.map(({ operation }) => operation)
  const shellModule = phone.shell.modules.ShellEventManager ?? {}
  return { phone, shellCalls, shellModule, connection: new ConnectionStore() }
}

beforeEach(() => setOnline(true))
afterEach(() => jest.useRealTimers())

test('starts with a renewed token', async () => {
  const { connection } = startSession({ customer: 'ana' })
  const login = new LoginStore(connection)
  expect(login.logged).toBeUndefined()
  await waitFor(() => expect(login.logged).toBe(true))
  expect(login.credentials).toEqual({ customerId: '7001', token: 'segredo-da-ana-1' })
})

test('knows that nobody is logged in without asking for a token', async () => {
  const { connection, shellCalls } = startSession({})
  const login = new LoginStore(connection)
  await waitFor(() => expect(login.logged).toBe(false))
  expect(shellCalls()).toEqual(['getCredentials'])
})

test('a logout wins over a token renewal that was still pending', async () => {
  const { phone, connection, shellModule } = startSession({ customer: 'ana' })
  let renew = (_token: string) => {}
  shellModule.getToken = () => new Promise<string>((resolve) => (renew = resolve))
  const login = new LoginStore(connection)
  await act(async () => {})
  phone.shell.logout()
  await act(async () => renew('tarde-demais'))
  expect(login).toMatchObject({ waiting: false, logged: false, token: undefined })
})

test('offline, waits for the connection and then stops listening to it', async () => {
  const { connection, shellModule } = startSession({ customer: 'ana' })
  const { getToken } = shellModule
  shellModule.getToken = () => Promise.reject(new Error('offline'))
  await act(async () => setOnline(false))
  const login = new LoginStore(connection)
  await act(async () => {})
  expect(login).toMatchObject({ waiting: true, logged: undefined })

  shellModule.getToken = getToken
  await act(async () => setOnline(true))
  expect(login.logged).toBe(true)
  const renewed = login.token
  await act(async () => setOnline(false))
  await act(async () => setOnline(true))
  expect(login.token).toBe(renewed)
})

test('online, a failed renewal is retried with growing delays', async () => {
  const { connection, shellModule, shellCalls } = startSession({ customer: 'ana' })
  await act(async () => {})
  const { getToken } = shellModule
  jest.useFakeTimers()
  shellModule.getToken = () => Promise.reject(new Error('down'))
  const login = new LoginStore(connection)
  await jest.advanceTimersByTimeAsync(3500)
  expect(shellCalls().filter((operation) => operation === 'getCredentials')).toHaveLength(3)
  shellModule.getToken = getToken
  await jest.advanceTimersByTimeAsync(4000)
  expect(login.logged).toBe(true)
})

test('components follow the session; the same login again does not re-render them', async () => {
  const { phone } = startSession({ customer: 'bruno' })
  const draw = jest.fn(() => useLogin((login) => login.credentials))
  const { result } = renderHook(draw)
  await waitFor(() => expect(result.current.customerId).toBe('7002'))
  await act(async () => phone.shell.login('ana'))
  expect(result.current.customerId).toBe('7001')
  const drawings = draw.mock.calls.length
  await act(async () => phone.shell.login('ana'))
  expect(draw).toHaveBeenCalledTimes(drawings)
  await act(async () => phone.shell.logout())
  expect(getLoginStore().logged).toBe(false)
})

test('publishes each change of the connection once, even if a handler throws', async () => {
  const { connection } = startSession({})
  await act(async () => {})
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  const heard: string[] = []
  connection.subscribe(() => {
    throw new Error('quebrou')
  })
  const second = (online: boolean) => void heard.push(`second ${online}`)
  connection.subscribe(second)
  connection.unsubscribe(() => {})
  expect(warn).toHaveBeenLastCalledWith('ConnectionStore.unsubscribe: handler não registrado')
  for (const online of [false, false, true]) setOnline(online)
  expect(heard).toEqual(['second false', 'second true'])
  expect(warn).toHaveBeenLastCalledWith('ConnectionStore.publish error: ', 'quebrou')
  warn.mockRestore()
})
