/*
 * Decides from the basket's state whether two-hour delivery from a store matters: it is on offer,
 * already chosen, or either.
 */
import type { BasketState } from './basketStore'
import { FREIGHT_OPTIONS } from './freightOptions'

const { EXPRESS, PICK_UP_IN_STORE } = FREIGHT_OPTIONS

/** Whether a nearby store offers both pick-up and delivery within two hours. */
export function isShipFromStoreEligible({ freightDomain }: BasketState) {
  // Without freight data the list is empty, so nothing counts as offered.
  const options = freightDomain.selectedFreight.data?.options ?? []
  const isOffered = (id: string) => options.some((option) => option.id === id)
  return isOffered(PICK_UP_IN_STORE) && options.some(({ id, eta }) => id === EXPRESS && eta?.hours === 2)
}

export const isShipFromStoreSelected = ({ freight }: BasketState) => freight.selectedOption === EXPRESS

/**
 * A choice already made keeps this true even if the current offers no longer qualify.
 */
export const isShipFromStoreContext = (state: BasketState) =>
  isShipFromStoreEligible(state) || isShipFromStoreSelected(state)
