import { basketLoads } from '../services/basketLoads'
import { basketStore } from '../store/basketStore'
import { BUY_BUTTON_ENABLED } from '../store/continueButton'
import { createResetDomainDataAction } from '../store/domainEntry'
import { createResetSelectedAddressAction } from '../store/freight'
import { RESET_METRICS_STATE } from '../store/metricsMiddleware'

/** Forgets cart, customer and delivery, and what is on its way of them, before they are loaded anew. */
export function resetDomain() {
  basketLoads().cancel()
  const { dispatch } = basketStore
  dispatch(createResetSelectedAddressAction())
  dispatch(createResetDomainDataAction())
  dispatch({ type: BUY_BUTTON_ENABLED })
  dispatch({ type: RESET_METRICS_STATE })
}
