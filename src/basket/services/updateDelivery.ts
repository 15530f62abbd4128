import { logFailure } from '../../core/failures'
import { setPersistentCep } from '../shell/persistedPlace'
import { basketStore } from '../store/basketStore'
import { chosenCep } from './currentCep'
import { fetchFreight } from './fetchFreight'
import { fetchSummary } from './fetchSummary'
import { setUserLocation } from './userLocation'

/** Asks anew how the classic basket comes to the chosen place, and what it costs then. */
export async function updateDelivery() {
  const { customer, basketDomain } = basketStore.getState()
  const cep = chosenCep()
  if (cep && basketDomain.cart.data?.lines?.length) void rememberPlace(cep)
  await fetchFreight({ cep, customerId: customer.id })
  void fetchSummary()
}

/** For the next visit, and for the shell's other screens. */
export async function rememberPlace(cep: string) {
  if (basketStore.getState().config.enableUserLocation) return setUserLocation()
  await setPersistentCep(cep).catch((failure) => logFailure('setPersistentCep', failure))
}
