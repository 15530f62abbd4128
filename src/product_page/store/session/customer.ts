/*
 * Defines the calls for the customer's login, addresses and place, and the reducers that keep what
 * they return. Addresses, coordinates and street hand their calls to `follow`, while the login
 * flag and the progress of the region are kept by separate `on` handlers. A change of customer
 * resets the login flag and the addresses. The street and the last loaded region depend on the
 * postal code instead, and are dropped when its cookie is set without a value. The session reducer
 * combines the parts under `customer`.
 */
import { createAction } from '@reduxjs/toolkit'
import type { Credentials } from '../../../core/shell'
import { defineCall } from '../calls/defineCall'
import { entrySlice, type CallFlags } from '../calls/follow'
import { restart } from '../navigation'
import { CEP_COOKIE, setCookie } from './cookies'
import { customerChanged } from './customerChanged'

export type SavedAddress = {
  readonly id?: string
  readonly name?: string
  readonly zipCode?: string
  readonly address?: string
  readonly number?: string
  readonly additionalInfo?: string
  readonly neighborhood?: string
  readonly city?: string
  readonly state?: string
}
/** The position of a postal code. */
type Coordinates = { readonly latitude?: number; readonly longitude?: number; readonly cep?: string }
/** The street of the customer's postal code. */
export type Street = {
  readonly address?: string
  readonly city?: string
  readonly state?: string
  readonly complement?: string
  readonly neighborhood?: string
  readonly cep?: string
}
type Addresses = { readonly results: readonly SavedAddress[]; readonly total?: number }

export const sessionCall = defineCall<Credentials>('FETCH_CUSTOMER_SESSION')
export const addressesCall = defineCall<Addresses>('FETCH_ADDRESS', { ofCustomer: true })
/** The key is that of the stores for which the coordinates are needed. */
export const coordinatesCall = defineCall<Coordinates, { readonly err: unknown }>('FETCH_COORDS')
export const streetCall = defineCall<Street>('FETCH_CEP')
export const regionCall = defineCall<string>('FETCH_REGION', { failureName: 'FETCH_REGION_ERROR' })

/** Makes the page's forms read the postal code again. */
export const toggleCepSync = createAction<boolean>('TOGGLE_CEP_SYNC')
/** When the postal code was last set, in milliseconds. */
export const setCepTimestamp = createAction<number>('SET_CEP_TIMESTAMP')

/**
 * A failed session call leaves the flag as it was, because only a success and a change of customer
 * are handled.
 */
const logged = entrySlice(false, ({ on }) => [
  on(sessionCall.success, () => true),
  on(customerChanged, () => false),
])

/**
 * `results` is required, so even the empty state has a list and readers can go through it without
 * a check.
 */
const noAddresses: CallFlags & Addresses = { results: [] }
const addresses = entrySlice(noAddresses, ({ follow, on }) => [
  follow(addressesCall, { asked: () => noAddresses, answered: (found) => found }),
  on(customerChanged, () => noAddresses),
  on(restart, () => noAddresses),
])
const coordinates = entrySlice<CallFlags & Coordinates>({}, ({ follow }) => [
  follow(coordinatesCall, { answered: (place) => place }),
])

type CepState = {
  readonly shouldReset: boolean
  readonly timestamp?: number
  /** The postal code whose region is loaded; `asked` is the one whose region is loading. */
  readonly lastFetched?: string
  readonly asked?: string
}
/**
 * A request for 01310-100 puts that code in `asked`. Success clears `asked` and sets
 * `lastFetched`, while failure clears `asked` and keeps the earlier `lastFetched`. A removed or
 * empty postal code clears `lastFetched` too, so the same code doesn't count as loaded when it is
 * entered again.
 */
const cep = entrySlice<CepState>({ shouldReset: false }, ({ on }) => [
  on(toggleCepSync, (state, shouldReset) => ({ ...state, shouldReset })),
  on(setCepTimestamp, (state, timestamp) => ({ ...state, timestamp })),
  on(regionCall.request, (state, asked) => ({ ...state, asked })),
  on(regionCall.success, (state, lastFetched) => ({ ...state, lastFetched, asked: undefined })),
  on(regionCall.failure, (state) => ({ ...state, asked: undefined })),
  on(setCookie, (state, { name, value }) =>
    name === CEP_COOKIE && !value ? { ...state, lastFetched: undefined } : state,
  ),
])
/**
 * Setting a different postal code doesn't clear the street here; only a missing or empty one does.
 */
const street = entrySlice<CallFlags & Street>({}, ({ follow, on }) => [
  follow(streetCall, { answered: (found) => found }),
  on(setCookie, (known, { name, value }) => (name === CEP_COOKIE && !value ? {} : known)),
])

export const customerParts = { logged, addresses, coordinates, cep, street }
