import { readNumber } from '../../core/answers'
import type { UserLocation } from '../../offers'
import type { PartnerAddress } from '../address/PartnerAddress'

/**
 * Where the customer buys, as a partner's address. What follows the street is taken for the neighbourhood, even a house
 * number.
 */
export function addressOf({ cep, text, city, state, ...place }: UserLocation): PartnerAddress {
  const [street_name, zone] = (text ?? '').split(/[,.-]\s/)
  const latitude = readNumber(place.latitude)
  const longitude = readNumber(place.longitude)
  return { latitude, longitude, street_name, zone, city_name: city, state_id: state, postal_code: cep }
}
