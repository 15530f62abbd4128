/*
 * Turns the freight state into cookies: its origin decides between address and postal code, and
 * pick-up in a store replaces the selected option with EXPRESS.
 */
import { FREIGHT_OPTIONS } from '../store/freightOptions'
import { isPickUpInStore } from '../store/basketStatus'
import type { BasketState } from '../store/basketStore'
import { getFreightOptions } from '../store/freightSelectors'

const { EXPRESS } = FREIGHT_OPTIONS

/** The delivery choice, as cookies for the web checkout. */
export function buildWebviewCookies(state: BasketState): Record<string, string | null> {
  const { freightCalculatedFrom, selectedAddress, selectedOption, cep } = state.freight
  const isForPickUp = isPickUpInStore(state)
  if (freightCalculatedFrom === 'ADDRESS') {
    const selectedAddressId = selectedAddress?.id ?? null
    // Without a selected option the cookie is still sent, as an empty string.
    if (!isForPickUp) return { selectedAddressId, freightOptionId: selectedOption ?? '' }
    // EXPRESS is sent only if the quote offers it.
    const isExpress = getFreightOptions(state).some(({ id }) => id === EXPRESS)
    return { selectedAddressId, ...(isExpress && { freightOptionId: EXPRESS }) }
  }
  if (freightCalculatedFrom === 'NONE') return {}
  // An empty postal code becomes null.
  return { persistentCep: cep || null, ...(isForPickUp && { c_preferredFreightOptionId: EXPRESS }) }
}
