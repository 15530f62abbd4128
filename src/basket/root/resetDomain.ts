import { basketLoads } from '../services/basketLoads'
import { basketStore } from '../store/basketStore'
import { BUY_BUTTON_ENABLED } from '../store/continueButton'
import { createResetDomainDataAction } from '../store/domainEntry'
import { createResetSelectedAddressAction } from '../store/freight'
import { RESET_METRICS_STATE } from '../store/metricsMiddleware'
import { hideModalAction } from '../store/modal'
import { createSecurityCodeInsertedAction } from '../store/payment'
import { actionCreators } from '../store/paymentDomain'

const { BFF } = actionCreators

/** Removes cart, customer and delivery from the store, and cancels their requests, before they are loaded again. */
export function resetDomain() {
  basketLoads().cancel()
  const { dispatch } = basketStore
  dispatch(createResetSelectedAddressAction())
  dispatch(createResetDomainDataAction())
  dispatch({ type: BUY_BUTTON_ENABLED })
  dispatch({ type: RESET_METRICS_STATE })
}

/** Removes all customer data from the store, with the typed security code, the session's answer and an open dialog. */
export function forgetCustomer() {
  const { dispatch } = basketStore
  resetDomain()
  dispatch(createSecurityCodeInsertedAction(''))
  dispatch(BFF.createFulfilledAction())
  dispatch(hideModalAction())
}
