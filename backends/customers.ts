import { findPerson, type Address } from './people'
import { backEnd } from './world'

/** An address as the customer's record tells it. */
export const shownAddress = (recipientName: string) => (address: Address) => {
  const { id, cep, street, number, complement, neighborhood, city, state, main = false } = address
  const place = { address: street, number, additionalInfo: complement, neighborhood, city, state }
  return { id, recipientName, zipCode: cep, ...place, main, active: true }
}

const refused = { error: 'Não autorizado' }

/** The customer's record and addresses. */
export const customers = backEnd()
  .get('/customer/:id/address', (context) => {
    const token = context.req.header('access-token') ?? context.req.query('token')
    const person = findPerson(context.req.param('id'), token)
    if (!person) return context.json(refused, 401)
    const addresses = person.addresses.map(shownAddress(person.name))
    const _results = { total: addresses.length, limit: addresses.length, offset: 0 }
    return context.json({ _results, addresses })
  })
  .post('/customer/:id', (context) => {
    const person = findPerson(context.req.param('id'), context.req.header('access-token'))
    return person ? context.json({ id: person.customerId }) : context.json(refused, 401)
  })
