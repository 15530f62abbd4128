/*
 * Runs `fetchJSON` through a good answer, a refusal and a missed time-out. Each test starts its
 * own phone before the request, and the failing cases break the back end first.
 */
import { startPhone } from '../../../../testing/phone'
import { describeFailure } from '../../../core/failures'
import { fetchJSON, type FetchError } from './fetchJSON'

const address = 'http://back.ends/worlds/test/postal-codes/cep/01310100?token=segredo'

test('reads JSON', async () => {
  startPhone()
  const { body, headers, response } = await fetchJSON(address)
  expect(body).toMatchObject({ city: 'São Paulo' })
  expect([response.status, headers['content-type']]).toEqual([200, 'application/json'])
})

test('a refusal tells status, address and answer, and keeps its query out of the log', async () => {
  const phone = startPhone()
  await phone.breakBackEnd({ match: '/cep', status: 404, body: { errorCode: 'INVALID_CEP' } })
  // Turns the rejection into a value, so that its fields can be checked.
  const failure = await fetchJSON(address).catch((error: FetchError) => error)
  expect(failure).toMatchObject({ status: 404, url: address, body: { errorCode: 'INVALID_CEP' } })
  // The message keeps the whole address with its query; the description below holds only method,
  // path and status.
  expect((failure as FetchError).message).toMatch(/^fetchJSON: .* - http.*segredo$/)
  expect(describeFailure(failure)).toBe('GET /worlds/test/postal-codes/cep/01310100 404')
})

test('gives up after its time-out', async () => {
  const phone = startPhone()
  // The delay of 60 outlasts the time-out of 20 given below, so the request gives up first.
  await phone.breakBackEnd({ match: '/cep', delay: 60 })
  await expect(fetchJSON(address, { timeout: 20 })).rejects.toThrow('Sem resposta a tempo')
})
