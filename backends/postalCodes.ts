import { everyone, type Address } from './people'
import { backEnd } from './world'

const known = everyone.flatMap(({ addresses }) => addresses)
const [nearest] = known
const positions: Record<string, { latitude: number; longitude: number }> = {
  'São Paulo': { latitude: -23.5614, longitude: -46.6559 },
  'Belo Horizonte': { latitude: -19.9227, longitude: -43.9378 },
  Recife: { latitude: -8.0631, longitude: -34.8711 },
}

function shown({ cep, street, complement, neighborhood, city, state }: Address) {
  const number = cep.replace('-', '')
  return { address: street, number, complement, neighborhood, city, state, ...positions[city] }
}

/** Addresses by postal code or by position. */
export const postalCodes = backEnd()
  .get('/cep/:cep', (context) => {
    const address = known.find(({ cep }) => cep.replace('-', '') === context.req.param('cep'))
    return address
      ? context.json(shown(address))
      : context.json({ httpStatusCode: 404, message: 'CEP não encontrado' }, 404)
  })
  .get('/cep', (context) => {
    const latitude = Number(context.req.query('latitude'))
    const longitude = Number(context.req.query('longitude'))
    return nearest && latitude < 6 && latitude > -34
      ? context.json({ ...shown(nearest), latitude, longitude })
      : context.json({ httpStatusCode: 500, message: 'CEP não encontrado' }, 500)
  })
