import { logFailure } from '../../core/failures'
import { fetchSummary } from '../services/fetchSummary'
import { setPersistentFreight } from '../shell/persistedPlace'
import { basketStore } from '../store/basketStore'
import { createFreightOptionSelectedAction, FREIGHT_SELECTION_MODE } from '../store/freight'
import { actionCreators } from '../store/freightDomain'

/** Selects a delivery option and saves it for later visits. */
export function onFreightSelected(optionId: string) {
  // Choosing an option for an address discards the options of a typed postal code.
  if (basketStore.getState().freight.freightSelectionMode === FREIGHT_SELECTION_MODE.ADDRESS_LIST)
    basketStore.dispatch(actionCreators.CEP_INPUT_FREIGHT_OPTIONS.createFulfilledAction({}))
  basketStore.dispatch(createFreightOptionSelectedAction(optionId))
  void fetchSummary()
  setPersistentFreight(optionId).catch((failure) => logFailure('setPersistentFreight', failure))
}
