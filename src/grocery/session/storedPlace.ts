import { orElse } from '../../core/failures'
import { customerPlace } from '../../offers'
import type { PartnerAddress } from '../address/PartnerAddress'

/** Where the customer buys, as the shell keeps it. Our own screens save parts of it. */
type StoredPlace = {
  cep?: string
  /** The address in a line, as "Rua das Flores, 12 - Centro". */
  text?: string | null
  latitude?: number
  longitude?: number
  city?: string
  state?: string
}

/** The shell's place for stores. One that can't be read counts as none. */
export const storedPlace = () =>
  orElse('getStoreUserLocation error: ', undefined, async (): Promise<StoredPlace | undefined> => {
    const place = await customerPlace()
    return place ?? undefined
  })

/** The same as a partner's address. What follows the street is taken for the neighbourhood, even a house number. */
export function addressOf({ cep, text, latitude, longitude, city, state }: StoredPlace): PartnerAddress {
  const [street_name, zone] = (text ?? '').split(/[,.-]\s/)
  return { latitude, longitude, street_name, zone, city_name: city, state_id: state, postal_code: cep }
}
