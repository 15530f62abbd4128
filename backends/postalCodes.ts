/*
 * Turns a postal code or a position into an address, in the different formats that callers expect.
 * A code goes straight to addressAt, while a position is first replaced by the centre of the state
 * near it, so its address stands for the state and not for the exact spot. The region needs only
 * the state. Each route reports a miss in its own way, from an error status to an empty list.
 */
import { addressAt } from './country/addressAt'
import { stateNear, stateOf } from './country/states'
import { backEnd } from './world'

/**
 * Puts the hyphen after five characters: 12345678 becomes 12345-678.
 */
const maskCep = (digits: string) => digits.replace(/^(.{5})/, '$1-')

const message = 'CEP não encontrado'
const unknown = { httpStatusCode: 404, message, additionalInfo: [{ key: 'cep', value: message }] }
const centreNear = ({ latitude = '', longitude = '' }: Record<string, string>) => {
  const state = stateNear(Number(latitude), Number(longitude))
  return state && addressAt(state.centre)
}

/** Addresses by postal code or by position, and the region that prices are made for. */
export const postalCodes = backEnd()
  .on('GET', ['/cep/:cep', '/geolocation/:cep'], (context) => {
    const address = addressAt(context.req.param('cep'))
    return address ? context.json(address) : context.json(unknown, 404)
  })
  .get('/cep', (context) => {
    const { latitude, longitude } = context.req.query()
    const address = centreNear(context.req.query())
    // The caller's own position overrides the address's, which belongs to the state's centre. On a
    // miss the body repeats the HTTP status, so both must change together.
    return address
      ? context.json({ ...address, latitude: Number(latitude), longitude: Number(longitude) })
      : context.json({ ...unknown, httpStatusCode: 500 }, 500)
  })
  .get('/geolocation', (context) => {
    const address = centreNear(context.req.query())
    return context.json(address ? [address] : [])
  })
  /** A separate public service, which other apps use too. */
  .get('/ws/:cep/json/unicode', (context) => {
    const address = addressAt(context.req.param('cep'))
    // This format reports an unknown code inside a normal 200 answer.
    if (!address) return context.json({ erro: true })
    const { address: logradouro, neighborhood: bairro, city: localidade, state: uf } = address
    return context.json({ cep: maskCep(address.number), logradouro, bairro, localidade, uf })
  })
  .get('/maps/api/geocode/json', (context) => {
    const [latitude = '', longitude = ''] = (context.req.query('latlng') ?? '').split(',')
    const address = centreNear({ latitude, longitude })
    if (!address) return context.json({ status: 'ZERO_RESULTS', results: [] })
    // An undefined name disappears from the JSON, leaving the types alone.
    const component = (long_name: string | undefined, ...types: string[]) => ({ long_name, types })
    const address_components = [
      component(address.address, 'route'),
      component(address.neighborhood, 'political', 'sublocality', 'sublocality_level_1'),
      component(maskCep(address.number), 'postal_code'),
    ]
    return context.json({ status: 'OK', results: [{ address_components }] })
  })
  .get('/region', (context) => {
    // Codes with and without a hyphen must find the same state, so all but the digits goes.
    const state = stateOf((context.req.query('zipcode') ?? '').replace(/\D/g, ''))
    return state ? context.json({ qarvRegion: state.code }) : context.json(unknown, 404)
  })
