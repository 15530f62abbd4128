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

/** Forgets cart, customer and delivery, and what is on its way of them, before they are loaded anew. */
export function resetDomain() {
  basketLoads().cancel()
  const { dispatch } = basketStore
  dispatch(createResetSelectedAddressAction())
  dispatch(createResetDomainDataAction())
  dispatch({ type: BUY_BUTTON_ENABLED })
  dispatch({ type: RESET_METRICS_STATE })
}

/** Forgets all that the store holds of a customer: also what was typed, what the session said, and an open dialog. */
export function forgetCustomer() {
  const { dispatch } = basketStore
  resetDomain()
  dispatch(createSecurityCodeInsertedAction(''))
  dispatch(BFF.createFulfilledAction())
  dispatch(hideModalAction())
}
