/*
 * Drives CustomerService against the simulated phone, whose back end answers and records requests.
 * Reading addresses lets a failure through to the caller, while storing a CPF turns each failure
 * into `false`, so the two are tested in different ways.
 */
import { startPhone } from '../../../testing/phone'
import { CustomerService } from './customers'

test("reads the customer's addresses; a failure reaches the caller", async () => {
  startPhone()
  const customers = new CustomerService('kelmStore')
  const { addresses } = await customers.getAddresses('7001', 'segredo-da-ana')
  expect(addresses?.map(({ zipCode }) => zipCode)).toEqual(['01310-100', '04538-133', '30130-010'])
  // Without a token the header `access-token` carries the text 'token', which the back end refuses
  // with 401.
  await expect(customers.getAddresses('7001')).rejects.toMatchObject({ response: { status: 401 } })
})

test('stores the CPF of the logged-in customer', async () => {
  const phone = startPhone({ customer: 'bruno' })
  expect(await new CustomerService('KELM').updateCPF('11144477735')).toBe(true)
  expect(await phone.requests()).toEqual([
    {
      method: 'POST',
      path: '/customers/customer/7002',
      query: {},
      body: { type: { pf: { cpf: '11144477735' } } },
    },
  ])
})

test('without a session no CPF is sent', async () => {
  const phone = startPhone()
  expect(await new CustomerService('KELM').updateCPF('11144477735')).toBe(false)
  // The first `false` comes from credentials without a customer id, this second one from a shell
  // that lacks the function. Neither may lead to a request.
  phone.shell.lose('ShellEventManager.getCredentials')
  expect(await new CustomerService('KELM').updateCPF('11144477735')).toBe(false)
  expect(await phone.requests()).toEqual([])
})
