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
  const parameters = { cartId: await cartIdInUse(), customerId, zipCode: removeCepMask(zipCode) }
  const answer = await runFreightQuery('GET_FREIGHT_FROM_CART_AND_ZIPCODE', parameters, signal)
  return answer.freight?.result
}

/** The delivery quote for a postal code, or the reason of a refusal. The store doesn't change. */
export async function getFreightsForAddresses({ zipCode = '' }: { zipCode?: string }, signal?: AbortSignal) {
  try {
    return await askFreight(zipCode, signal)
  } catch (failure) {
    if (!signal?.aborted) logFailure('getFreightsForAddresses', failure)
    return answerOf(failure).freight?.result
  }
}

/** The action that stores a quote as the basket's delivery. A refused quote is stored as a failure. */
export const quotedAction = (quote: FreightResult) =>
  quote.errorCode ? SELECTED_FREIGHT.createFailedAction(quote) : SELECTED_FREIGHT.createFulfilledAction(quote)

/** Loads the quote for a postal code as the basket's delivery. Without a quote, the entry still has the postal code. */
export const quoteFor = (zipCode: string) => {
  const load = basketLoads().begin('delivery')
  const withCep = (quote?: FreightResult): FreightResult => ({ cep: zipCode, ...quote })
  return fillEntry(
    load,
    SELECTED_FREIGHT,
    async () => withCep(await askFreight(zipCode, load.signal)),
    (failure) => withCep(answerOf(failure).freight?.result),
  )
}

const addressLoads = storeLoads()

/** Loads the delivery quotes for the customer's first addresses, or without a limit for all of them. */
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

/** Without an answer it is unknown whether there is delivery to the address. */
async function freightOf({ id, zipCode }: CustomerAddress, signal: AbortSignal): Promise<AddressFreight> {
  const freight: FreightResult = (await getFreightsForAddresses({ zipCode }, signal)) ?? {
    errorCode: 'UNKNOWN',
  }
  return { ...freight, addressId: id }
}
