/*
 * Reads the customer's saved addresses and looks up single postal codes. The saved list serves two
 * callers: mainZipCode, which picks the digits that a delivery quote needs, and
 * fetchCustomerAddressList, which puts the whole list in the store.
 */
import { listOf, readText } from '../../core/answers'
import { replyOf } from '../../core/failures'
import { maskCep } from '../../offers'
import { address } from '../../platform/address'
import { getFreshCredentials } from '../../wishlist'
import { exploreClient } from '../api/exploreClient'
import { reported, reportFailure } from '../api/reported'
import { detailActions, type SavedAddress } from '../store/detailSlice'
import type { ExploreThunk } from '../store/exploreStore'
import type { ExploreSession } from '../store/sessionSlice'

const { addressesArrived, addressAsked, addressArrived } = detailActions

/**
 * Fields are converted on arrival. A zipCode sent as the number 13280000 becomes text, which the
 * replace in mainZipCode depends on.
 */
const readAddresses = listOf<SavedAddress>(
  {
    id: readText,
    zipCode: readText,
    address: readText,
    number: readText,
    reference: readText,
    city: readText,
    state: readText,
    main: Boolean,
  },
  'id',
)

const addressesOf = (session: ExploreSession) =>
  reported<SavedAddress[]>('fetchCustomerAddressList error', [], async () => {
    // The id and the token come from the same fresh credentials, so the path and the token belong
    // to one customer. With no customer, no request is sent.
    const { customerId, token } = await getFreshCredentials(session)
    if (!customerId) return []
    const client = exploreClient(session.configs, 'customer_endpoint')
    const path = address`/${customerId}/address`
    const { data } = await client.get<{ addresses?: unknown }>(path, { token })
    return readAddresses(data.addresses)
  })

/** The postal code of the customer's main address. */
export const mainZipCode = async (session: ExploreSession) =>
  (await addressesOf(session)).find(({ main }) => main)?.zipCode?.replace(/\D/g, '')

export const fetchCustomerAddressList = (): ExploreThunk<Promise<void>> => async (dispatch, getState) => {
  const { session } = getState()
  const addresses = await addressesOf(session)
  // The customer may have changed during the request; the list is then dropped and not stored for
  // someone else.
  if (getState().session.customerId === session.customerId) dispatch(addressesArrived(addresses))
}

/**
 * The fields are optional because the reply is merely cast to this type, not checked.
 */
type Refusal = { httpStatusCode?: number; message?: string; additionalInfo?: { value?: string }[] }

/** Looks a postal code up; tells why there is no address where the service says so. */
export const fetchAddress =
  (cep: string): ExploreThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    dispatch(addressAsked())
    try {
      const client = exploreClient(getState().session.configs, 'address_endpoint')
      const { data } = await client.get<Parameters<typeof addressArrived>[0]>(address`/${cep}`)
      dispatch(addressArrived(data))
      return undefined
    } catch (failure) {
      // Follows addressAsked on failure too, so the lookup ends in the store with no address.
      dispatch(addressArrived(undefined))
      reportFailure('fetchAddress error', failure)
      // A failure without a reply body falls back to an empty object, and the caller then gets
      // undefined as the reason.
      const { httpStatusCode, message, additionalInfo } = (replyOf(failure).data ?? {}) as Refusal
      const reason = httpStatusCode === 404 && message ? additionalInfo?.[0]?.value : undefined
      // This one reason is rewritten to include the code that was asked for; others pass through
      // unchanged.
      return reason === 'CEP não encontrado' ? `CEP ${maskCep(cep)} não encontrado` : reason
    }
  }
