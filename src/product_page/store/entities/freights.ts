/*
 * Keeps the state of delivery quotes, with one entry per key. Quotes to customers and to stores
 * take the same three steps into one map, and either of two plain actions empties that map before
 * the inner reducer runs.
 */
import { createAction } from '@reduxjs/toolkit'
import { defineCall } from '../calls/defineCall'
import { entriesSlice } from '../calls/follow'
import type { FreightEntry, FreightQuote } from './freightRecord'

type Quoted = { readonly offer?: string; readonly freight: FreightQuote; readonly message: string }
type Refused = Quoted & { readonly response?: string }

export const freightCall = defineCall<Quoted, Refused>('FETCH_FREIGHT')
export const storeFreightCall = defineCall<Quoted, Refused>('FETCH_STORE_FREIGHT')

/** Discards all quotes, so that the next ones are requested again. */
export const resetFreight = createAction('RESET_FREIGHT')
export const freightErrorComponent = createAction('FREIGHT_ERROR_COMPONENT')

const steps = {
  // Clears the old quote and message at once, so that they can't be taken for the answer to the
  // new `askedFor`.
  asked: (_before: FreightEntry, askedFor?: string): FreightEntry => ({
    options: undefined,
    message: undefined,
    askedFor,
  }),
  answered: ({ freight, message }: Quoted): FreightEntry => ({ options: freight, message }),
  failed: ({ message }: Refused): FreightEntry => ({ message }),
}
/**
 * Both calls write to the same entries, so their keys must differ or one quote would replace the
 * other.
 */
const quotes = entriesSlice<FreightEntry>(({ follow }) => [
  follow(freightCall, steps),
  follow(storeFreightCall, steps),
])

/** Quotes by the key of their products. Quotes to stores are under their `storeFreightKey`. */
export const freights: typeof quotes = (state, action) =>
  quotes(resetFreight.match(action) || freightErrorComponent.match(action) ? undefined : state, action)
