import { startPhone } from '../../../testing/phone'
import { describeFailure } from '../../core/failures'
import { formatError } from './refusal'
import type { FetchError } from './exchange'
import { fetchHTML, fetchJSON, fetchJSONAlwaysResolved, fetchMetrics, postFile, postJSON } from './requests'

const backEnds = 'http://back.ends/worlds/test'
const address = `${backEnds}/postal-codes/cep/01310100?token=segredo`

let log: jest.SpyInstance
beforeEach(() => {
  log = jest.spyOn(console, 'log').mockImplementation()
})
afterEach(() => log.mockRestore())

/** Answers every request with this text, and returns the headers that were sent. */
function answerWith(text: string, type: string, status = 200) {
  const sent: Record<string, string>[] = []
  globalThis.fetch = async (_address, init) => {
    sent.push(Object.fromEntries(new Headers(init?.headers)))
    return new Response(text, { status, headers: { 'Content-Type': type } })
  }
  return sent
}

test('reads JSON, and logs the request without personal data', async () => {
  startPhone()
  const { body, headers, response } = await fetchJSON(address)
  expect(body).toMatchObject({ city: 'São Paulo' })
  expect([response.status, headers['content-type']]).toEqual([200, 'application/json'])
  expect(log.mock.calls).toEqual([
    [expect.stringMatching(/^\[.*\] 200 http:.*\/worlds\/test\/postal-codes\/cep\/…$/)],
  ])
})

test('an error has status, address and answer, but no personal data', async () => {
  const phone = startPhone()
  await phone.breakBackEnd({ match: '/cep', status: 404, body: { errorCode: 'INVALID_CEP' } })
  const failure = await fetchJSON(address).catch((error: FetchError) => error)
  expect(failure).toMatchObject({ status: 404, body: { errorCode: 'INVALID_CEP' } })
  expect(`${formatError(failure)} ${(failure as FetchError).url}`).not.toContain('segredo')
  expect((failure as FetchError).message).toMatch(/^fetchJSON: .* - http:.*\/cep\/…$/)
  expect(describeFailure(failure)).toBe('GET /worlds/test/postal-codes/cep/… 404')
  expect(log.mock.calls).toEqual([[expect.stringMatching(/ 404 http:.*\/cep\/…$/)]])
  expect(await fetchJSONAlwaysResolved(address)).toMatchObject({ body: { status: 404 } })
})

test('gives up after its timeout', async () => {
  const phone = startPhone()
  await phone.breakBackEnd({ match: '/cep', delay: 60 })
  await expect(fetchJSON(address, { timeout: 20 })).rejects.toThrow('Sem resposta a tempo')
})

test.each([
  ['a custom type of JSON', 'application/cart+json', '{"total":2}', { total: 2 }],
  ['JSON without its null values', 'application/json', '[null,{"a":null,"b":[1, null]}]', [{ b: [1] }]],
  ['text', 'text/plain', '{"total":2}', '{"total":2}'],
  ['nothing', 'application/json', '', ''],
  ['a bare word', 'text/plain', 'OK', 'OK'],
])('reads %s', async (_case, type, text, body) => {
  answerWith(text, type)
  expect((await fetchJSON(address)).body).toEqual(body)
})

test.each([
  ['half an answer', '{"total":', 'application/json'],
  ['a maintenance page', '<p>Em manutenção</p>', 'text/html'],
  ['one of another type', '<!DOCTYPE html><p>Em manutenção</p>', 'text/plain'],
])('%s fails where JSON is expected', async (_case, text, type) => {
  answerWith(text, type)
  await expect(fetchJSON(address)).rejects.toThrow('Resposta ilegível')
  await expect(postJSON(address, '{}')).rejects.toThrow('Resposta ilegível')
})

test('requests HTML as such, and its errors are like those of JSON', async () => {
  const sent = answerWith('<p>Erro</p>', 'text/html', 500)
  await expect(fetchHTML(address)).rejects.toMatchObject({ status: 500, body: '<p>Erro</p>' })
  expect(sent).toEqual([{ accept: 'text/html' }])
})

test('posts JSON and files without unnecessary headers', async () => {
  const sent = answerWith('{}', 'application/json')
  await postJSON(address, '{"nota":5}', { 'access-token': 'x' })
  await postFile(address, 'foto.png', new FormData())
  expect(sent).toEqual([{ 'content-type': 'application/json', 'access-token': 'x' }, {}])
})

test('a measurement that fails is ignored', async () => {
  const phone = startPhone()
  await phone.breakBackEnd({ match: '/events', status: 500 })
  fetchMetrics(`${backEnds}/events/a/b`, '{"id":1}')
  fetchMetrics(`${backEnds}/events/c/d`)
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(await phone.requests()).toEqual(
    expect.arrayContaining([
      { method: 'POST', path: '/events/a/b', query: {}, body: { id: 1 } },
      { method: 'GET', path: '/events/c/d', query: {}, body: undefined },
    ]),
  )
})
