/*
 * Exercises the subscription, freight and postal code services on a simulated phone, above all how
 * each tells an expected "no" from a real failure. Subscriptions return an error object, freight a
 * reply or null, and addresses null or a rejection.
 */
import { startPhone } from '../../../testing/phone'
import { FreightService } from './freight'
import { CepService } from './postalCodes'
import { CustomerPrimeService } from './subscription'

test("tells a subscriber's dates and kind; a failure has none of the fields", async () => {
  startPhone()
  const prime = new CustomerPrimeService('prime')
  expect(await prime.getPrimeInfo('7001')).toMatchObject({ orderId: '02-5540913', remainingDeliveries: 7 })
  expect(await prime.getPrimeSubscription('7001')).toEqual({ status: 'ACTIVE', primeType: 'STANDARD' })
  // A subscription that was read has an `expiration` even when unknown, as null; the field's
  // absence shows that an error came back.
  expect(await prime.getPrimeInfo('7002')).not.toHaveProperty('expiration')
  expect(await prime.getPrimeSubscription('7002')).not.toHaveProperty('primeType')
})

test('free delivery reaches a postal code when the answer is 204', async () => {
  const phone = startPhone()
  const freight = new FreightService('hotsite')
  expect(await freight.getPrimeZipcodeSearch('01310-100')).toMatchObject({ status: 204 })
  expect((await phone.requests())[0]).toMatchObject({
    path: '/freight/freight-option/CONVENTIONALPRIME',
    query: { cep: '01310100' },
  })
  // A refusal hands back its reply, so the caller can read the reason; a server error, as below,
  // gives null.
  expect(await freight.getPrimeZipcodeSearch('69900-000')).toMatchObject({ data: { httpStatusCode: 422 } })
  await phone.breakBackEnd({ match: '/freight-option', status: 500 })
  expect(await freight.getPrimeZipcodeSearch('01310-100')).toBeNull()
})

test('finds addresses by postal code and by position', async () => {
  startPhone()
  const cep = new CepService('kelmStore')
  expect(await cep.getAddressFromCep('50030-230')).toMatchObject({ city: 'Recife', latitude: -8.0631 })
  expect(await cep.getAddressFromLatLong(-23.5, -46.6)).toMatchObject({ city: 'São Paulo' })
})

test('an unknown place is no address; any other failure reaches the caller', async () => {
  const phone = startPhone()
  const cep = new CepService('kelmStore')
  expect(await cep.getAddressFromCep('99999-999')).toBeNull()
  // The message decides here, not the status: this 500 says that the postal code was not found and
  // counts as an unknown place. It is used up after one request.
  await phone.breakBackEnd({
    match: 'latitude',
    status: 500,
    body: { httpStatusCode: 500, message: 'CEP NÃO ENCONTRADO' },
    times: 1,
  })
  expect(await cep.getAddressFromLatLong(-23.5, -46.6)).toBeNull()
  // The same status with another message is a real failure, so both lookups reject.
  await phone.breakBackEnd({
    match: '/cep',
    status: 500,
    body: { httpStatusCode: 500, message: 'fora do ar' },
  })
  await expect(cep.getAddressFromCep('01310-100')).rejects.toThrow('HTTP 500')
  await expect(cep.getAddressFromLatLong(-23.5, -46.6)).rejects.toThrow('HTTP 500')
})
