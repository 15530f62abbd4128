import { logFailure, replyOf } from '../../core/failures'
import { isPaymentEnable } from '../config/flags'
import { proceedToLegacyCheckout } from '../navigation/checkout'
import { findBffPayload } from '../bff/readers'
import { customerEra } from '../session/sessionSteps'
import { createSessionActionRequest, sendToSession } from '../session/sessionRequests'
import { basketStore } from '../store/basketStore'
import { dispatchMetricPurchaseError, dispatchMetricPurchaseSubmit } from '../store/metrics'
import { actionCreators } from '../store/paymentDomain'
import type { PaymentAnswer } from '../store/records'
import { createPurchaseErrorEvent, createPurchaseSubmitEvent } from './paymentEvents'
import { getSavedCard, getSelectedInstallment, isFetching } from './paymentSelectors'

const { createRequestedAction, createFulfilledAction, createFailedAction } = actionCreators.BFF

/** Places the order with the saved card; repeated presses count once. If that fails, the shell's checkout opens. */
export async function placeOrder() {
  const state = basketStore.getState()
  const amount = getSelectedInstallment(state)?.total
  if (!isPaymentEnable(state) || isFetching(state) || amount === undefined) return undefined
  const { installmentQuantity, securityCode } = state.payment
  const payload = { installmentQuantity, securityCode, savedCardId: getSavedCard(state).savedCardId, amount }
  const era = customerEra()
  basketStore.dispatch(createRequestedAction())
  try {
    await dispatchMetricPurchaseSubmit(createPurchaseSubmitEvent(state))
    const request = createSessionActionRequest(state, { actionType: 'PLACE_ORDER', payload })
    const answer: PaymentAnswer = await sendToSession(request)
    const refusal = findBffPayload(answer.data, 'checkoutError', '')
    if (refusal) await dispatchMetricPurchaseError(createPurchaseErrorEvent(refusal))
    if (era === customerEra()) basketStore.dispatch(createFulfilledAction(answer))
    return answer
  } catch (failure) {
    logFailure('placeOrder', failure)
    await dispatchMetricPurchaseError(createPurchaseErrorEvent('UNKNOWN_ERROR'))
    if (era !== customerEra()) return undefined
    basketStore.dispatch(createFailedAction(replyOf(failure).data))
    await proceedToLegacyCheckout().catch((fault: unknown) => logFailure('proceedToCheckout', fault))
    return undefined
  }
}
