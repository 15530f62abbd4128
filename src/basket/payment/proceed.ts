import { orElse } from '../../core/failures'
import { openLink } from '../../platform/links'
import { isBffEnable, isPaymentEnable } from '../config/flags'
import { proceedToLegacyCheckout } from '../navigation/checkout'
import { findBffPayload } from '../bff/readers'
import { createSessionActionRequest, sendToSession } from '../session/sessionRequests'
import { synchronizeSession } from '../session/synchronizeSession'
import { basketStore, type BasketState } from '../store/basketStore'
import { BUY_BUTTON_CLICKED, BUY_BUTTON_ENABLED } from '../store/continueButton'
import type { PaymentAnswer } from '../store/records'

/** Action that reports a press on the wallet's button. */
const WALLET_BUTTON_CLICKED = 'WALLET_BUTTON_CLICKED'

const stepTo = (actionType: string, state: BasketState, payload: object = deliveryOf(state)) =>
  createSessionActionRequest(state, { actionType, payload })
const deliveryOf = ({ freight }: BasketState) => ({
  addressId: freight.selectedAddress?.id,
  freightOptionId: freight.selectedOption,
})

/** Callers don't wait: the store holds the result. */
const take = (request: ReturnType<typeof stepTo>, state: BasketState) =>
  void synchronizeSession(request, state).catch(() => undefined)

/** Takes the session to its payment step. If that fails, the shell's checkout opens. */
export const goToPayment = (state: BasketState) => take(stepTo('GO_TO_PAYMENT', state), state)

/** Takes the session to its coupon step, with the basket's place. */
export const proceedToCoupon = (state: BasketState, place: { zipCode: string; freightOptionId: string }) =>
  take(stepTo('GO_TO_COUPON', state, place), state)

const checkOut = () => orElse('Erro: ', undefined, proceedToLegacyCheckout)

/** Goes on to the session's own payment if there is one, else to the shell's checkout. */
export async function proceedToPayment() {
  const state = basketStore.getState()
  basketStore.dispatch({ type: BUY_BUTTON_CLICKED })
  if (isPaymentEnable(state) && isBffEnable(state)) goToPayment(state)
  else await checkOut()
  // The buttons are disabled for a fixed time, whether or not the payment opens.
  const enable = () => basketStore.dispatch({ type: BUY_BUTTON_ENABLED })
  setTimeout(enable, state.config.timeoutToEnableBuyButton ?? 0)
}

/** Opens the wallet with the order that the session has prepared for it, else the shell's checkout. */
export async function proceedToWallet() {
  const state = basketStore.getState()
  basketStore.dispatch({ type: WALLET_BUTTON_CLICKED })
  const isOpen = await orElse('proceedToWallet', false, async () => {
    const { data }: PaymentAnswer = await sendToSession(stepTo('GO_TO_WALLET', state))
    const link = findBffPayload(data, 'walletDeepLink', '')
    if (link) await openLink(link)
    return Boolean(link)
  })
  if (!isOpen) await checkOut()
}
