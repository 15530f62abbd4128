import { people } from './people'
import { backEnd } from './world'

const known = Object.values(people).flatMap(({ addresses }) => addresses)
const [nearest] = known

/** Addresses by postal code or by position. */
export const postalCodes = backEnd()
  .get('/cep/:cep', (context) => {
    const cep = context.req.param('cep').replace('-', '')
    const address = known.find((one) => one.cep.replace('-', '') === cep)
    if (!address) return context.json({ httpStatusCode: 404, message: 'CEP não encontrado' }, 404)
    const { street, neighborhood, city, state } = address
    return context.json({
      cep,
      latitude: -23.5614,
      longitude: -46.6559,
      address: { street, neighborhood, city, state },
    })
  })
  .get('/cep', (context) => {
    const { latitude = '', longitude = '' } = context.req.query()
    if (!nearest || !(Number(latitude) < 6 && Number(latitude) > -34)) {
      return context.json({ httpStatusCode: 500, message: 'CEP não encontrado' }, 500)
    }
    const { cep, street, neighborhood, city, state } = nearest
    const address = { street, neighborhood, city, state }
    return context.json({
      cep: cep.replace('-', ''),
      latitude: Number(latitude),
      longitude: Number(longitude),
      address,
    })
  })
