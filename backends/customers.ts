import { findPerson, type Address } from './people'
import { backEnd } from './world'

const shown = (recipientName: string) => (address: Address) => {
  const { id, cep, street, number, complement, neighborhood, city, state, main = false } = address
  const place = { address: street, number, additionalInfo: complement, neighborhood, city, state }
  return { id, recipientName, zipCode: cep, ...place, main, active: true }
}

/** The customer's record and addresses. */
export const customers = backEnd()
  .get('/customer/:id/address', (context) => {
    const person = findPerson(context.req.param('id'), context.req.query('token'))
    return person
      ? context.json({ addresses: person.addresses.map(shown(person.name)) })
      : context.json({ error: 'Não autorizado' }, 401)
  })
  .post('/customer/:id', (context) => {
    const person = findPerson(context.req.param('id'), context.req.header('access-token'))
    return person ? context.json({ id: person.customerId }) : context.json({ error: 'Não autorizado' }, 401)
  })
