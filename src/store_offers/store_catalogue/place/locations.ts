import { listOf, readText } from '../../../core/answers'
import type { CepAddress, CustomerAddress } from '../../../core/api'
import { placeText } from '../../../offers'
import type { SourceLocation } from '../state/records'

const readAddresses = listOf<CustomerAddress>(
  {
    id: readText,
    recipientName: readText,
    address: readText,
    number: readText,
    additionalInfo: readText,
    neighborhood: readText,
    city: readText,
    state: readText,
    zipCode: readText,
  },
  'id',
)

/** The address of a postal code on one line. */
export const cepResultToString = (address: CepAddress) => placeText(address, address.number ?? '')

/** The place that a search for a postal code found. */
export const cepLocation = (cep: string, address: CepAddress): SourceLocation => ({
  type: 'SEARCH_CEP',
  text: cepResultToString(address),
  latitude: address.latitude,
  longitude: address.longitude,
  cep,
})

/** An address of the customer, with the name of who receives there. */
type AddressChoice = { recipientName?: string; location: SourceLocation }

export const addressChoices = (addresses: unknown): AddressChoice[] =>
  readAddresses(addresses)
    .filter(({ active }) => active)
    .map(({ id, recipientName, zipCode = '', number, additionalInfo, ...place }) => {
      const complement = [number, additionalInfo].filter(Boolean).join(', ')
      const text = placeText({ ...place, complement }, zipCode)
      return { recipientName, location: { type: 'CUSTOMER_ADDRESS', text, cep: zipCode, addressId: id } }
    })
