import { findState, stateOf } from '../country/states'
import { everyone, personOf, type Address } from '../people'
import type { BackEndContext, World } from '../world'

/** An address in the partner's format. */
export type KeptAddress = {
  id: number
  name?: string
  postal_code: string
  street_name?: string
  street_number?: string
  zone?: string
  additional_info?: string
  city_id?: number
  city_name?: string
  state_id?: string
}

/** The partner's token for a customer, the same each time. */
export const partnerToken = (customerId: string) => `mercado-${customerId}`

/** The customer whose token a request carries; undefined for visitors. */
export const whoAsks = (context: BackEndContext) =>
  everyone.find(({ customerId }) => partnerToken(customerId) === context.req.header('x-tuk-token'))

/** A customer's addresses at the partner, and the current one for deliveries. */
export const addressesOf = (world: World, customerId: string) =>
  world.keep(`grocery:${customerId}`, () => {
    const list = (personOf(customerId)?.addresses ?? []).slice(0, 5).map(keptAddress)
    return { list, current: list[0]?.id }
  })

const keptAddress = (address: Address, place: number): KeptAddress => ({
  id: 9000 + place,
  name: address.name,
  postal_code: address.cep,
  street_name: address.street,
  street_number: address.number,
  zone: address.neighborhood,
  additional_info: address.complement,
  city_name: address.city,
  state_id: address.state,
})

/** The state that a request names by its code or a postal code; otherwise that of the customer's address. */
export function stateAsked(context: BackEndContext) {
  const { state, postal_code, postalCode = postal_code } = context.req.query()
  const person = whoAsks(context)
  const kept = person && addressesOf(context.var.world, person.customerId)
  const code = postalCode ?? kept?.list.find(({ id }) => id === kept.current)?.postal_code ?? ''
  return (state && findState(state)) || stateOf(code.replace(/\D/g, ''))
}
