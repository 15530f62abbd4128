import { setPersistentFreight } from '../services/persistedPlace'
import { fetchSummary } from '../services/fetchSummary'
import { basketStore } from '../store/basketStore'
import { createFreightOptionSelectedAction, FREIGHT_SELECTION_MODE } from '../store/freight'
import { actionCreators } from '../store/freightDomain'
import { logFailure } from '../../core/failures'

/** Keeps the way of delivery that the customer chose, for later visits too. */
export function onFreightSelected(optionId: string) {
  const { dispatch, getState } = basketStore
  // What a typed postal code offered is over once an address's option is taken.
  if (getState().freight.freightSelectionMode === FREIGHT_SELECTION_MODE.ADDRESS_LIST)
    dispatch(actionCreators.CEP_INPUT_FREIGHT_OPTIONS.createFulfilledAction({}))
  dispatch(createFreightOptionSelectedAction(optionId))
  void fetchSummary()
  setPersistentFreight(optionId).catch((failure) => logFailure('setPersistentFreight', failure))
}
