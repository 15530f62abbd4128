/*
 * Sends events through VorlaService to the simulated back end and compares the recorded requests.
 * The table covers the envelope that the events share and the data that differ. The later tests
 * cover missing values and two kinds of failure: most events answer `success: false`, whereas a
 * message status goes to the crash reports.
 */
import { waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { VorlaService } from './events'

/**
 * What `build()` adds to the data of an event; family data goes without it.
 */
const build = { appBuildNumber: '110000806', appVersion: '3.76.2', platform: 'android' }
type Envelope = { id: string; data: object }

// Each row holds a name, the call, the expected path, the references and the data. The score
// without details shows that an empty text and 0 are sent, while the undefined `screen` is left
// out.
test.each<[string, (service: VorlaService) => Promise<unknown>, string, object, object]>([
  [
    'a poll answer, whose values win over the common ones',
    (service) => service.postPollEvent({ question: 'Gostou?', platform: 'tablet' }),
    '/events/app/poll',
    { customerId: '7001' },
    { customerId: '7001', ...build, platform: 'tablet', question: 'Gostou?' },
  ],
  [
    'a score without details',
    (service) => service.postNPSEvent(),
    '/events/app-net-promoter-score/score-selection',
    { customerId: '' },
    { customerId: '', suggestion: '', score: 0, ...build },
  ],
  [
    'a store review',
    (service) => service.postNPSReview('7001', 9, 'sim', 'Home'),
    '/events/app-net-promoter-score/store-review',
    { customerId: '7001' },
    { customerId: '7001', customerReviewed: 'sim', screen: 'Home', score: 9, ...build },
  ],
  [
    'family data',
    (service) => service.postFamilyData('Lia', '12/05/2027'),
    '/events/app/family-data',
    { customerId: '7001' },
    {
      customerId: '7001',
      name: 'Ana Beatriz Moreira',
      email: 'ana.moreira@correio.example',
      babyName: 'Lia',
      predictedBirthDate: '12/05/2027',
    },
  ],
])('posts %s', async (_case, post, path, references, data) => {
  const phone = startPhone({ customer: 'ana' })
  expect(await post(new VorlaService('home'))).toEqual({ success: true })
  const [asked] = await phone.requests()
  // `c_prime` is not set by the service: the context client adds it to the query.
  expect(asked).toMatchObject({ method: 'POST', path, query: { c_prime: 'true' } })
  // The whole body is compared, so an extra field would fail. The pattern asks for a version 1
  // UUID: the third group starts with 1 and the fourth with 8, 9, a or b. The event's name repeats
  // the last part of the path.
  expect(asked?.body).toEqual({
    id: expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-1[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/) as string,
    name: path.split('/').at(-1),
    brand: 'PILO',
    source: 'app',
    clientType: 'android_app',
    references,
    data,
  })
})

test('events of one moment have different ids, and leave out what the shell does not know', async () => {
  const phone = startPhone()
  // A null id must vanish from both `references` and `data` instead of being sent as null.
  phone.shell.modules.ShellEventManager!.getCustomerId = async () => null
  const service = new VorlaService('home')
  // Both events start together, so their ids cannot differ by a later time alone.
  await Promise.all([service.postTessikLogEvent('home', []), service.postTessikLogEvent('home', [])])
  const [first, second] = (await phone.requests()).map(({ body }) => body as Envelope)
  expect(first?.id).not.toBe(second?.id)
  expect(first).toMatchObject({ references: {}, data: { sitepage: 'home', tessikLog: [], ...build } })
  // `toMatchObject` accepts additional keys, so the absence of the id needs a check of its own.
  expect(Object.keys(first!.data)).not.toEqual(expect.arrayContaining(['customerId']))
})

test('a collector that fails answers without success and without an exception', async () => {
  const log = jest.spyOn(console, 'warn').mockImplementation()
  const phone = startPhone({ customer: 'ana' })
  await phone.breakBackEnd({ match: '/events/', status: 503 })
  expect(await new VorlaService('home').postNPSEvent('7001', 9)).toEqual({ success: false })
  // The pattern is anchored at both ends: the log holds method, address and status, and nothing of
  // the event's body.
  expect(log.mock.calls).toEqual([
    ['postEventRequest error: ', expect.stringMatching(/^POST \S+score-selection 503$/)],
  ])
  log.mockRestore()
})

test('a lost message status reaches the crash reports, without the customer', async () => {
  const log = jest.spyOn(console, 'warn').mockImplementation()
  const phone = startPhone({ customer: 'ana' })
  const notify = jest.spyOn(globalThis.bugsnag!, 'notify')
  await phone.breakBackEnd({ match: '/events/', status: 500 })
  await new VorlaService('inbox').postNotificationStatus('42', 'opened')
  const endpoint = expect.stringContaining('/events/app-inbox/notification-opened') as string
  const error = expect.stringContaining('500') as string
  // The service resolves without waiting for the request, so the report may arrive after the call
  // above has returned.
  await waitFor(() =>
    expect(notify).toHaveBeenCalledWith(expect.any(Error), { localvars: { endpoint, error } }),
  )
  // Ana's id is in the body of the request and must not leak into the report.
  expect(JSON.stringify(notify.mock.calls)).not.toMatch(/7001|segredo/)
  log.mockRestore()
})
