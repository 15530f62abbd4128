import { everyone } from '../people'
import { stateOf } from './states'

const known = new Map(
  everyone.flatMap(({ addresses }) => addresses.map((address) => [address.cep.replace('-', ''), address])),
)

const streets = [
  'Rua das Flores',
  'Avenida Brasil',
  'Rua Sete de Setembro',
  'Rua Quinze de Novembro',
  'Avenida Getúlio Vargas',
  'Rua Tiradentes',
  'Rua São José',
  'Travessa do Comércio',
  'Rua Marechal Deodoro',
]
const neighborhoods = ['Centro', 'Boa Vista', 'Jardim América', 'Vila Nova', 'São José', 'Santa Cecília']
const pick = (names: string[], number: number) => names[number % names.length]

/** The address of a postal code, with its position. Codes ending in 999 don't exist. */
export function addressAt(text: string) {
  const number = text.replace(/\D/g, '')
  const state = stateOf(number)
  if (!state || number.endsWith('999')) return undefined
  const own = known.get(number)
  const code = Number(number)
  const away = own ? 0 : (code % 100) / 2000
  return {
    address: own?.street ?? pick(streets, code),
    number,
    neighborhood: own?.neighborhood ?? pick(neighborhoods, Math.floor(code / 100)),
    city: own?.city ?? state.capital,
    state: state.code,
    latitude: state.latitude - away,
    longitude: state.longitude - away,
    ...own?.position,
  }
}
