import { callShell } from '../../core/shell'
import { customerPlace, placeOfShell } from '../../offers'

/** Where the customer is, as the shell keeps it for all screens. */
export type UserLocation = {
  type?: 'SEARCH_CEP' | 'GPS' | 'CUSTOMER_ADDRESS'
  customerId?: string | null
  latitude?: string
  longitude?: string
  /** The place as one line of text. */
  text?: string
  cep?: string
  addressId?: string
}

export const getUserLocation = async () => (await customerPlace()) as UserLocation | null | undefined

/** The place that the shell itself has, without what was chosen since. */
export const getToldLocation = async () => (await placeOfShell()) as UserLocation | null | undefined

export const tellShell = (location: UserLocation) =>
  callShell('ShellEventManager', 'setStoreUserLocation', location)
