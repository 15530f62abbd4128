/*
 * Checks what reports contain, when they are sent, and how one survives the end of the app. A
 * mocked fetch stands for the service and is offline unless a test says otherwise, so reports are
 * read from the requests attempted, not from replies. The tests of fatal errors also replace the
 * global error handler and look at the phone's storage.
 */
import { waitFor } from '@testing-library/react-native'
import { startPhone } from '../../testing/phone'
import { createCrashReporter } from './crashReporter'
import { storage } from './storage'

const settings = {
  endpoint: 'https://crash.example/reports',
  apiKey: 'chave',
  codeBundleId: '3.76.2-110000806-droid',
  releaseStage: 'production',
  enabledReleaseStages: ['testflight', 'production'],
}
let send: jest.SpyInstance
/**
 * The bodies of all requests so far, in order. JSON leaves out undefined values, so a cleared user
 * is a missing property here.
 */
const reports = () =>
  send.mock.calls.map(([, init]) => JSON.parse((init as { body: string }).body) as Record<string, unknown>)

beforeEach(() => {
  send = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'))
})
afterEach(() => send.mockRestore())

test('a report tells the build, the customer, the steps and what the caller adds; a lost one is not missed', () => {
  const reporter = createCrashReporter(settings)
  reporter.setUser('7001', 'Ana')
  // Of these 30 steps the reporter keeps the last 25, 'passo 6' to 'passo 30'.
  for (let step = 1; step <= 30; step++) reporter.leaveBreadcrumb(`passo ${step}`, { type: 'log' })
  reporter.notify(new Error('falhou'), { localvars: { endpoint: '/poll' } })
  reporter.clearUser()
  reporter.notify('texto', (report) => report.addMetadata('localvars', { step: 2 }))

  const [first, second] = reports()
  expect(first).toMatchObject({
    apiKey: 'chave',
    codeBundleId: '3.76.2-110000806-droid',
    user: { id: '7001', name: 'Ana' },
    metadata: { localvars: { endpoint: '/poll' } },
    error: { message: 'falhou' },
  })
  const steps = first?.breadcrumbs as unknown[]
  expect(steps).toHaveLength(25)
  expect(steps.at(-1)).toMatchObject({ message: 'passo 30', metadata: { type: 'log' } })
  expect(second).toMatchObject({ metadata: { localvars: { step: 2 } }, error: { message: 'texto' } })
  expect(second).not.toHaveProperty('user')
})

test('a build under development reports nothing', () => {
  createCrashReporter({ ...settings, releaseStage: 'development' }).notify(new Error('falhou'))
  expect(send).not.toHaveBeenCalled()
})

describe('an error that ends the app', () => {
  type Handler = (error: unknown, isFatal?: boolean) => void
  const framework = globalThis as { ErrorUtils?: object }
  // Kept so that each test can put the real ErrorUtils back.
  const { ErrorUtils } = framework
  let handler: Handler
  const end = jest.fn()
  beforeEach(() => {
    // The app's own handler comes first; a reporter then puts its handler in this variable, so
    // calling it plays an unhandled error.
    handler = end.mockClear()
    framework.ErrorUtils = {
      getGlobalHandler: () => handler,
      setGlobalHandler: (next: Handler) => (handler = next),
    }
  })
  afterEach(() => {
    framework.ErrorUtils = ErrorUtils
  })

  test('is on the device before the app ends, and is reported at the next start that has a connection', async () => {
    const { shell } = startPhone()
    send = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'))
    const before = createCrashReporter(settings)
    before.setUser('7001')
    const atEnd: string[] = []
    // Copies the storage at the very moment the app would end, which shows that the write came
    // before it.
    end.mockImplementation(() => atEnd.push(...Object.values(shell.storage)))
    handler(new Error('acabou'), true)
    await waitFor(() => expect(atEnd.join()).toContain('acabou'))
    expect(end).toHaveBeenCalledWith(expect.objectContaining({ message: 'acabou' }), true)
    expect(send).not.toHaveBeenCalled()

    // This start is still offline: the report is tried once and stays on the device, as no
    // response came.
    createCrashReporter(settings)
    await waitFor(() => expect(reports()).toHaveLength(1))
    // With an answer from the service, the next start sends the same report again and removes it.
    // Its user is the one bound when the error happened, though this reporter never had one set.
    send.mockResolvedValue(new Response(''))
    createCrashReporter(settings)
    await waitFor(() => expect(shell.storage).toEqual({}))
    expect(reports()[1]).toMatchObject({ user: { id: '7001' }, error: { message: 'acabou' } })
  })

  test('waits a second at most for the device; any other error goes on at once', async () => {
    jest.useFakeTimers()
    createCrashReporter(settings)
    handler(new Error('leve'), false)
    expect(end).toHaveBeenCalledTimes(1)
    expect(reports()).toMatchObject([{ error: { message: 'leve' } }])
    // This write never finishes, so only the time limit can let the error go on: not yet after 900
    // ms, but by 1100 ms.
    const write = jest.spyOn(storage, 'write').mockReturnValue(new Promise(() => {}))
    handler(new Error('acabou'), true)
    await jest.advanceTimersByTimeAsync(900)
    expect(end).toHaveBeenCalledTimes(1)
    await jest.advanceTimersByTimeAsync(200)
    expect(end).toHaveBeenCalledTimes(2)
    write.mockRestore()
    jest.useRealTimers()
  })
})
