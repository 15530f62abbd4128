import { logFailure } from '../../core/failures'
import { fetchSummary } from '../services/fetchSummary'
import { setPersistentFreight } from '../shell/persistedPlace'
import { basketStore } from '../store/basketStore'
import { createFreightOptionSelectedAction, FREIGHT_SELECTION_MODE } from '../store/freight'
import { actionCreators } from '../store/freightDomain'

/** Keeps the way of delivery that the customer chose, for later visits too. */
export function onFreightSelected(optionId: string) {
  // What a typed postal code offered is over once an address's option is taken.
  if (basketStore.getState().freight.freightSelectionMode === FREIGHT_SELECTION_MODE.ADDRESS_LIST)
    basketStore.dispatch(actionCreators.CEP_INPUT_FREIGHT_OPTIONS.createFulfilledAction({}))
  basketStore.dispatch(createFreightOptionSelectedAction(optionId))
  void fetchSummary()
  setPersistentFreight(optionId).catch((failure) => logFailure('setPersistentFreight', failure))
}
