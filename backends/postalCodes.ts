import { addressAt } from './country/addressAt'
import { stateNear, stateOf } from './country/states'
import { backEnd } from './world'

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
    return address
      ? context.json({ ...address, latitude: Number(latitude), longitude: Number(longitude) })
      : context.json({ ...unknown, httpStatusCode: 500 }, 500)
  })
  .get('/geolocation', (context) => {
    const address = centreNear(context.req.query())
    return context.json(address ? [address] : [])
  })
  .get('/region', (context) => {
    const state = stateOf((context.req.query('zipcode') ?? '').replace(/\D/g, ''))
    return state ? context.json({ qarvRegion: state.code }) : context.json(unknown, 404)
  })
