import { logFailure } from '../../core/failures'
import { removeCepMask } from '../../offers'
import { getUserCredentials } from '../shell/credentials'
import { basketStore } from '../store/basketStore'
import { actionCreators } from '../store/freightDomain'
import type { AddressFreight, CustomerAddress, FreightResult } from '../store/records'
import { basketLoads, storeLoads, type BasketLoad } from './basketLoads'
import { cartIdInUse } from './cartInUse'
import { answerOf, runFreightQuery } from './composedQueries'
import { fetchAddresses } from './customerAddresses'
import { fillEntry } from './fillEntry'

const { ADDRESSES, FREIGHTS_FOR_ADDRESSES, SELECTED_FREIGHT } = actionCreators

async function askFreight(zipCode: string, signal?: AbortSignal) {
  const { customerId } = await getUserCredentials()
  const parameters = { cartId: cartIdInUse(), customerId, zipCode: removeCepMask(zipCode) }
  const answer = await runFreightQuery('GET_FREIGHT_FROM_CART_AND_ZIPCODE', parameters, signal)
  return answer.freight?.result
}

/** How the cart comes to a postal code; for a refusal its reason. It writes nothing. */
export async function getFreightsForAddresses({ zipCode = '' }: { zipCode?: string }, signal?: AbortSignal) {
  try {
    return await askFreight(zipCode, signal)
  } catch (failure) {
    if (!signal?.aborted) logFailure('getFreightsForAddresses', failure)
    return answerOf(failure).freight?.result
  }
}

/** A quote as the delivery that the basket tells of; a refused one is a failure. */
export const quotedAction = (quote: FreightResult) =>
  quote.errorCode ? SELECTED_FREIGHT.createFailedAction(quote) : SELECTED_FREIGHT.createFulfilledAction(quote)

/** Makes the delivery to a postal code the one that the basket tells of. */
export const quoteFor = (zipCode: string) => {
  const load = basketLoads().begin('delivery')
  return fillEntry(
    load,
    SELECTED_FREIGHT,
    async () => (await askFreight(zipCode, load.signal)) ?? {},
    (failure) => answerOf(failure).freight?.result ?? {},
  )
}

const addressLoads = storeLoads()

/** Asks what delivery costs at each of the customer's first addresses, or at all of them. */
export function fetchFreightsFromAddresses(limit?: number) {
  const load = addressLoads().begin()
  const ask = async () => {
    const known = basketStore.getState().freightDomain.addresses.data ?? []
    const addresses = known.length ? known : await loadAddresses(load)
    return Promise.all(addresses.slice(0, limit).map((address) => freightOf(address, load.signal)))
  }
  return fillEntry(load, FREIGHTS_FOR_ADDRESSES, ask, () => undefined)
}

async function loadAddresses(load: BasketLoad) {
  load.write(ADDRESSES.createRequestedAction())
  const addresses = await fetchAddresses(await getUserCredentials())
  if (addresses) load.write(ADDRESSES.createFulfilledAction(addresses))
  return addresses ?? []
}

/** Without any answer nobody knows whether it can be delivered there. */
async function freightOf({ id, zipCode }: CustomerAddress, signal: AbortSignal): Promise<AddressFreight> {
  const freight: FreightResult = (await getFreightsForAddresses({ zipCode }, signal)) ?? {
    errorCode: 'UNKNOWN',
  }
  return { ...freight, addressId: id }
}
