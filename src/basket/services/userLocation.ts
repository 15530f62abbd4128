import { logFailure } from '../../core/failures'
import { removeCepMask } from '../../offers'
import { address } from '../../platform/address'
import { basketClient } from '../session/basketClient'
import type { BffComponent } from '../bff/protocol'
import { runningConfig } from '../session/queryCache'
import { BFF_COMPONENTS } from '../bff/vocabulary'
import { tellShell, type UserLocation } from '../shell/userLocation'
import { basketStore } from '../store/basketStore'
import { createAddressSelectedAction } from '../store/freight'
import type { CustomerAddress } from '../store/records'
import { quoteFor } from './addressFreights'

/** Tells the shell where the basket goes. The basket does without, should that fail. */
export async function setUserLocation() {
  const { freight, customer, config } = basketStore.getState()
  const { freightCalculatedFrom, cep, selectedAddress } = freight
  try {
    if (freightCalculatedFrom === 'ZIPCODE' && config.api?.cep)
      tellShell(await locationOfCep(config.api.cep, cep, customer.id))
    if (freightCalculatedFrom === 'ADDRESS' && selectedAddress)
      tellShell(locationOfAddress(selectedAddress, customer.id))
  } catch (failure) {
    logFailure('Error on setStoreUserLocation', failure)
  }
}

/** An address that the customer made on another screen. The basket may begin anew when that closes, and goes there then. */
export const tellNewAddress = (addressId: string, cep = '') =>
  tellShell({
    type: 'CUSTOMER_ADDRESS',
    customerId: basketStore.getState().customer.id || null,
    text: `CEP ${cep}`,
    cep,
    addressId,
  })

type Payload = { zipCode?: string; customerId?: string; address?: CustomerAddress }
const { ZIPCODE, ADDRESS } = BFF_COMPONENTS.DELIVERY.BEHAVIOURS

/** Takes over where the server-driven basket goes: its delivery for the lines' texts, its place for the shell. */
export async function setUserLocationFromComponent(component?: BffComponent | null) {
  const { behaviour, payload } = component ?? {}
  const { zipCode = '', customerId, ...place } = (payload ?? {}) as Payload
  const own = behaviour === ADDRESS ? place.address : undefined
  if (behaviour !== ZIPCODE && !own) return
  if (own) basketStore.dispatch(createAddressSelectedAction(own))
  const quoted = quoteFor(own ? (own.zipCode ?? '') : zipCode)
  try {
    const base = runningConfig().api?.cep
    if (own) tellShell(locationOfAddress(own, customerId))
    else if (base) tellShell(await locationOfCep(base, zipCode, customerId))
  } catch (failure) {
    logFailure('Error on setStoreUserLocation from component', failure)
  }
  await quoted
}

type Place = Partial<Record<'address' | 'neighborhood' | 'city' | 'state' | 'number', string>> & {
  latitude?: number
  longitude?: number
}

async function locationOfCep(base: string, cep: string, customerId?: string): Promise<UserLocation> {
  const client = basketClient(base, { Accept: 'application/text' })
  const { data } = await client.get<Place | string>(address`/${removeCepMask(cep)}`)
  const place = typeof data === 'string' ? (JSON.parse(data) as Place) : data
  return {
    type: 'SEARCH_CEP',
    customerId: customerId || null,
    latitude: String(place.latitude ?? ''),
    longitude: String(place.longitude ?? ''),
    text: inOneLine(place, place.number),
    cep: removeCepMask(cep),
  }
}

const locationOfAddress = (place: CustomerAddress, customerId?: string): UserLocation => ({
  type: 'CUSTOMER_ADDRESS',
  customerId: customerId || null,
  text: inOneLine(place, place.zipCode),
  cep: removeCepMask(place.zipCode),
  addressId: place.id,
})

const inOneLine = (place: Omit<Place, 'number'>, cep = '') => {
  const { address: street = '', neighborhood = '', city = '', state = '' } = place
  return `${street}, ${neighborhood} ${city} - ${state}. CEP ${cep}`
}
