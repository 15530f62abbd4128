import type { AppState } from '../store/appSlice'

/** The place to deliver to, as JSON of the gateway's query parameters. What is unknown stays out. */
export const marketPlace = (app: AppState) => JSON.stringify(placeOf(app))

function placeOf({ apiToken, address, unloggedPostalCode }: AppState) {
  const { latitude, longitude, city_name, state_id, postal_code } = apiToken
    ? (address ?? {})
    : { postal_code: unloggedPostalCode }
  const given = { lat: latitude, lng: longitude, city: city_name, state: state_id, postal_code }
  if (latitude) return Object.fromEntries(Object.entries(given).filter(([, value]) => value))
  return postal_code ? { postalCode: postal_code.replace('-', '') } : {}
}
