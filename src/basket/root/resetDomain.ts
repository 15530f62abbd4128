import { basketStore } from '../store/basketStore'
import { BUY_BUTTON_ENABLED } from '../store/continueButton'
import { createResetDomainDataAction } from '../store/domainEntry'
import { createResetSelectedAddressAction } from '../store/freight'
import { RESET_METRICS_STATE } from '../store/metricsMiddleware'

/** Forgets cart, customer and delivery, before they are loaded anew. */
export function resetDomain() {
  const { dispatch } = basketStore
  dispatch(createResetSelectedAddressAction())
  dispatch(createResetDomainDataAction())
  dispatch({ type: BUY_BUTTON_ENABLED })
  dispatch({ type: RESET_METRICS_STATE })
}
