import { addressAt } from './country/addressAt'
import { findPerson, type Address, type Person } from './people'
import { isSubscriber } from './subscription'
import { backEnd, type World } from './world'

const addedBy = (world: World, { customerId }: Person) =>
  world.keep(`addresses:${customerId}`, (): Address[] => [])
/** The customer's addresses, with those added since the start. */
export const addressesOf = (world: World, person: Person) => [...person.addresses, ...addedBy(world, person)]

/** The address for an order: the chosen one, else the customer's own or any other with the postal code. */
export function destinationOf(world: World, person: Person, addressId?: string | null, cep?: string | null) {
  const addresses = addressesOf(world, person)
  const digits = cep?.replace(/\D/g, '') ?? ''
  const own =
    addresses.find(({ id }) => id === addressId) ??
    addresses.find((address) => address.cep.replace('-', '') === digits)
  const place = addressAt(digits)
  return own ?? (place ? unnamed(place, digits) : addresses[0])
}
const unnamed = (
  { address: street = '', neighborhood = '', city, state }: Place,
  digits: string,
): Address => {
  const cep = `${digits.slice(0, 5)}-${digits.slice(5)}`
  return { id: '', name: '', cep, street, number: 's/n', neighborhood, city, state }
}
type Place = NonNullable<ReturnType<typeof addressAt>>

/** The address that is added, whatever the customer types. */
const newHome = {
  name: 'Casa nova',
  cep: '05014-000',
  street: 'Rua Monte Alegre',
  number: '984',
  neighborhood: 'Perdizes',
  city: 'São Paulo',
  state: 'SP',
}

/** An address in the form that the back end answers with. */
export const shownAddress = (recipientName: string) => (address: Address) => {
  const { id, name, cep, street, number, complement, neighborhood, city, state, main = false } = address
  const place = { address: street, number, additionalInfo: complement, neighborhood, city, state }
  return { id, name, recipientName, zipCode: cep, ...place, main, active: true }
}

const refused = { error: 'Não autorizado' }

/** The customer's record and addresses. */
export const customers = backEnd()
  .get('/customer/:id/address', (context) => {
    const token = context.req.header('access-token') ?? context.req.query('token')
    const person = findPerson(context.req.param('id'), token)
    if (!person) return context.json(refused, 401)
    const wanted = addressesOf(context.var.world, person).filter(
      ({ main }) => main || context.req.query('main') !== 'true',
    )
    const addresses = wanted.map(shownAddress(person.name))
    const _results = { total: addresses.length, limit: addresses.length, offset: 0 }
    return context.json({ _results, addresses })
  })
  .post('/customer/:id/address', (context) => {
    const person = findPerson(context.req.param('id'), context.req.header('access-token'))
    if (!person) return context.json(refused, 401)
    const added = addedBy(context.var.world, person)
    const address = { ...newHome, id: `novo-${added.length + 1}` }
    added.push(address)
    return context.json(shownAddress(person.name)(address), 201)
  })
  .get('/customer/:id/address/:address', (context) => {
    const { id, address: wanted } = context.req.param()
    const person = findPerson(id, context.req.header('access-token'))
    if (!person) return context.json(refused, 401)
    const address = addressesOf(context.var.world, person).find((one) => one.id === wanted)
    return address
      ? context.json(shownAddress(person.name)(address))
      : context.json({ error: 'Endereço não encontrado' }, 404)
  })
  .get('/customer/:id', (context) => {
    const { world } = context.var
    const person = findPerson(context.req.param('id'), context.req.header('access-token'))
    if (!person) return context.json(refused, 401)
    const { customerId: id, name, email } = person
    return context.json({ id, name, email, hasPrime: isSubscriber(world, id), _constraints: [] })
  })
  .post('/customer/:id', (context) => {
    const person = findPerson(context.req.param('id'), context.req.header('access-token'))
    return person ? context.json({ id: person.customerId }) : context.json(refused, 401)
  })
