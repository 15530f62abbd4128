import { findPerson } from './people'
import { backEnd } from './world'

/** The customer's record and addresses. */
export const customers = backEnd()
  .get('/customer/:id/address', (context) => {
    const person = findPerson(context.req.param('id'), context.req.query('token'))
    return person
      ? context.json({ addresses: person.addresses })
      : context.json({ error: 'Não autorizado' }, 401)
  })
  .post('/customer/:id', (context) => {
    const person = findPerson(context.req.param('id'), context.req.header('access-token'))
    return person ? context.json({ id: person.customerId }) : context.json({ error: 'Não autorizado' }, 401)
  })
