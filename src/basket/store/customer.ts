/*
 * Holds who is logged in. The set action replaces the whole record, and the reset of the domain
 * data empties it again.
 */
import { RESET_DOMAIN_DATA } from './domainEntry'
import { reducerOf } from './reducerOf'

export const SET_CUSTOMER_DATA = 'SET_CUSTOMER_DATA'

/** Both texts are empty while nobody is logged in. */
export type Customer = { id: string; token: string; constraints: unknown[]; prime?: boolean }

const initialState: Customer = { id: '', token: '', constraints: [] }

/**
 * `prime` arrives as text: 'true' gives true, while 'TRUE' or a missing value gives false. Null
 * constraints become an empty list.
 */
export const createSetCustomerDataAction = (
  id: string,
  token: string,
  prime?: string,
  constraints?: unknown[] | null,
) => ({
  type: SET_CUSTOMER_DATA,
  payload: { id, token, prime: prime === 'true', constraints: constraints ?? [] },
})

/** The customer whose basket this is. */
export const reducer = reducerOf(initialState, {
  [SET_CUSTOMER_DATA]: (_customer, given: Customer) => given,
  [RESET_DOMAIN_DATA]: () => initialState,
})

export const isLogged = ({ customer }: { customer: Customer }) => Boolean(customer.id && customer.token)
