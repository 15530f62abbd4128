import { fieldsOf, listOf, mapOf, readNumber, readText } from '../../core/answers'
import type { CepAddress } from '../../core/api'
import type { SavedAddress } from '../store/session/customer'

const street = {
  address: readText,
  number: readText,
  neighborhood: readText,
  city: readText,
  state: readText,
}
const place = { ...street, latitude: readNumber, longitude: readNumber, complement: readText }

/** The address and coordinates of a postal code. */
export const readPlace = fieldsOf<CepAddress>(place)
export const readPlaces = listOf<CepAddress>(place)

type AddressesAnswer = {
  readonly _results?: { readonly total?: number }
  readonly addresses?: readonly SavedAddress[]
}
/** The addresses that a customer has saved. */
export const readAddresses = fieldsOf<AddressesAnswer>({
  _results: mapOf(readNumber),
  addresses: listOf<SavedAddress>({
    ...street,
    id: readText,
    name: readText,
    zipCode: readText,
    additionalInfo: readText,
  }),
})
