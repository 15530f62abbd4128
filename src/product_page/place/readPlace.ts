import type { CepAddress } from '../../core/api'
import { answer, list, number, record, text } from '../requests/shapes'
import type { SavedAddress } from '../store/session/customer'

const place = record({
  latitude: number,
  longitude: number,
  address: text,
  number: text,
  complement: text,
  neighborhood: text,
  city: text,
  state: text,
})

/** Where a postal code lies. */
export const readPlace = answer<CepAddress>(place)
export const readPlaces = answer<readonly CepAddress[]>(list(place))

type AddressesAnswer = {
  readonly _results?: { readonly total?: number }
  readonly addresses?: readonly SavedAddress[]
}
/** The addresses that a customer has saved. */
export const readAddresses = answer<AddressesAnswer>(
  record({
    _results: record({ total: number }),
    addresses: list(
      record({
        id: text,
        name: text,
        zipCode: text,
        address: text,
        number: text,
        additionalInfo: text,
        neighborhood: text,
        city: text,
        state: text,
      }),
    ),
  }),
)
