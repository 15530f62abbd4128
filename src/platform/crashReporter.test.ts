import { createCrashReporter } from './crashReporter'

const settings = {
  endpoint: 'https://crash.example/reports',
  apiKey: 'chave',
  codeBundleId: '3.76.2-110000806-droid',
  releaseStage: 'production',
  enabledReleaseStages: ['testflight', 'production'],
}
let send: jest.SpyInstance
const reports = () =>
  send.mock.calls.map(([, init]) => JSON.parse((init as { body: string }).body) as Record<string, unknown>)

beforeEach(() => {
  send = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'))
})
afterEach(() => send.mockRestore())

test('a report tells the build, the customer, the steps and what the caller adds; a lost one is not missed', () => {
  const reporter = createCrashReporter(settings)
  reporter.setUser('7001', 'Ana')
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
