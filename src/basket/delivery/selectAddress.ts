import { isPersistentFreightEnabled } from '../config/flags'
import { removeCepMask } from '../../offers'
import { getFreightsForAddresses, quotedAction } from '../services/addressFreights'
import { basketLoads, type BasketLoad } from '../services/basketLoads'
import { fetchAddress } from '../services/customerAddresses'
import { fetchSummary } from '../services/fetchSummary'
import { getDefaultFreightOptionId } from '../services/freightOptions'
import { setPersistentFreight } from '../services/persistedPlace'
import { rememberPlace } from '../services/updateDelivery'
import { basketStore } from '../store/basketStore'
import { createAddressSelectedAction, createFreightOptionSelectedAction } from '../store/freight'
import { actionCreators } from '../store/freightDomain'
import type { FreightResult } from '../store/records'

const { SELECTED_FREIGHT } = actionCreators
/** The menu shows for a moment that the options are new ones. */
const pause = 100

/**
 * Sends the basket to one of the customer's addresses, the usual way. What delivery costs there may not be known yet:
 * the former quote shows until it is.
 */
export async function setFreightToTheSelectedAddress(addressId: string) {
  const address = await findAddress(addressId)
  const { freightsForAddresses, selectedFreight } = basketStore.getState().freightDomain
  const cep = removeCepMask(address.zipCode)
  const own = freightsForAddresses.data?.find((freight) => removeCepMask(freight.cep) === cep)
  basketStore.dispatch(createAddressSelectedAction(address))

  const load = basketLoads().begin('delivery')
  const asked = own ? undefined : getFreightsForAddresses(address, load.signal)
  load.write(SELECTED_FREIGHT.createRequestedAction())
  const known = own ?? selectedFreight.data ?? {}
  await takeUsualOption(load, known)
  await new Promise((resolve) => setTimeout(resolve, pause))
  load.write(SELECTED_FREIGHT.createFulfilledAction(known))
  if (asked) await replaceBy(load, await asked)
  if (!load.isCurrent()) return
  void rememberPlace(cep)
  void fetchSummary()
}

async function findAddress(id: string) {
  const { customer, freightDomain } = basketStore.getState()
  const known = freightDomain.addresses.data?.find((address) => address.id === id)
  const address = known ?? (await fetchAddress({ customerId: customer.id, token: customer.token }, id))
  if (!address) throw new Error('Endereço não encontrado')
  return address
}

async function takeUsualOption(load: BasketLoad, { options }: FreightResult) {
  const id = getDefaultFreightOptionId(options)
  load.write(createFreightOptionSelectedAction(id))
  if (id && load.isCurrent() && isPersistentFreightEnabled(basketStore.getState()))
    await setPersistentFreight(id)
}

async function replaceBy(load: BasketLoad, quote: FreightResult = { errorCode: 'UNKNOWN' }) {
  load.write(quotedAction(quote))
  await takeUsualOption(load, quote)
}
