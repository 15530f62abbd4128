/*
 * Checks the clients that `backEnd` makes, from their settings to their failures. The three kinds
 * differ in what they add to a request: plain leaves the caller's authorisation, basic replaces
 * it, and context also adds the shell's context to the query. The failure cases make sure that an
 * error carries the reply but no personal values.
 */
import { startPhone } from '../../../../testing/phone'
import { HttpError, type HttpResponse } from '../../../platform/http'
import { backEnd } from './backEnd'
import { HttpClientFactory } from './HttpClientFactory'

const inbox = () => backEnd('inbox/inboxService/zuqApiClient')
/**
 * `fail` is the first argument of the same `then`, so its exception is not caught by the second
 * one: a request that succeeds by mistake fails the test.
 */
const failureOf = (request: Promise<unknown>) => request.then(fail, (error: HttpError) => error)
const withoutDetails = ({ status, data }: HttpResponse) => ({ status, data })
const fail = () => {
  throw new Error('The request should fail')
}

test('a client says who asks; a caller can set the time-out and other headers', () => {
  startPhone({ brand: 'teka' })
  const headers = { Accept: 'application/cart+json', 'User-Agent': 'other' }
  // Brand, platform, version and build number, joined by hyphens. It replaces the caller's
  // `User-Agent`, while the caller's `Accept` stays.
  const agent = 'teka-android-3.76.2-110000806'
  expect(HttpClientFactory.getBaseClientConfig({}).timeout).toBe(30000)
  expect(HttpClientFactory.getBaseClientConfig({ timeout: 10000, headers })).toEqual({
    timeout: 10000,
    headers: { Accept: 'application/cart+json', 'User-Agent': agent },
  })
})

test.each([
  ['plain', 'of the caller'],
  ['basic', 'Basic chave'],
  ['context', 'Basic chave'],
] as const)('a %s client sends the authorisation %s', async (kind, expected) => {
  startPhone({ remoteConfigs: { sharedFeatures: { zuqApiClient: { apiKey: 'chave' } } } })
  const send = jest.spyOn(globalThis, 'fetch')
  const client = inbox()[kind]({ headers: { Authorization: 'of the caller' } })
  // Only the headers sent matter here, so a failed answer is ignored.
  await client.get('/').catch(() => undefined)
  expect(send.mock.calls[0]?.[1]?.headers).toMatchObject({ Authorization: expected })
})

test("a context client sends the shell's current context, which overrides the caller's values", async () => {
  const phone = startPhone({ customer: 'ana' })
  // One client serves both requests, which shows that the context is read for each request and not
  // when the client is made: after the logout `c_prime` changes to 'false'.
  const client = backEnd('home/bffApiClient').context()
  await client.get('/daily_offer', { c_prime: 'mine', limit: 2 })
  phone.shell.logout()
  await client.get('/daily_offer')
  const queries = (await phone.requests()).map(({ query }) => query)
  // The caller's 'mine' is overridden, but `limit` stays and arrives as text.
  expect(queries).toMatchObject([{ c_prime: 'true', limit: '2', c_qarvRegion: 'SP' }, { c_prime: 'false' }])
})

test('without a context nothing is sent', async () => {
  const phone = startPhone()
  phone.shell.lose('ShellEventManager.getQarvContext')
  const client = backEnd('home/bffApiClient').context()
  // The request is rejected before it is sent, instead of going out without its context.
  await expect(client.get('/daily_offer')).rejects.toThrow('Contexto')
  expect(await phone.requests()).toEqual([])
})

// Each row holds the fault and the expected reply. A garbled body fails despite status 200 and
// leaves `data` undefined. Without a fault the answer is held back until the time-out of 20 ms, so
// there is no reply at all.
test.each([
  ['a refusal', { status: 422, body: { code: 7 } }, { status: 422, data: { code: 7 } }],
  ['a garbled answer', { body: '{"messages": [' }, { status: 200, data: undefined }],
  ['a late answer', undefined, undefined],
])('%s fails with the reply and without anything personal', async (_case, fault, response) => {
  const phone = startPhone()
  if (fault) await phone.breakBackEnd({ match: '/notification', ...fault })
  else phone.holdBackEnd('/notification')
  const query = { token: 'segredo', limit: 1 }
  const request = inbox()
    .plain(fault ? {} : { timeout: 20 })
    .get('/customer/7001/notification', query)
  const failure = await failureOf(request)
  expect(failure).toBeInstanceOf(HttpError)
  // The status is found under `response` only, which callers must read and which may be missing.
  expect(failure).not.toHaveProperty('status')
  expect(failure.response && withoutDetails(failure.response)).toEqual(response)
  // The token was part of the query, so neither the message nor the request kept in the error may
  // repeat it.
  expect(JSON.stringify([failure.message, failure.request])).not.toContain('segredo')
})

test('a caller can abort a request', async () => {
  const phone = startPhone()
  // With the answer held back, only the abort can end the request within the test.
  phone.holdBackEnd('/notification')
  const abort = new AbortController()
  const request = inbox().plain({ signal: abort.signal }).get('/customer/7001/notification')
  abort.abort()
  // An aborted request has no reply, just like one that ran out of time.
  expect((await failureOf(request)).response).toBeUndefined()
})
