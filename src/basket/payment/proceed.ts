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

/** Tells whoever watches the store that the customer wants to pay with the wallet. */
const WALLET_BUTTON_CLICKED = 'WALLET_BUTTON_CLICKED'

const stepTo = (actionType: string, state: BasketState, payload: object = deliveryOf(state)) =>
  createSessionActionRequest(state, { actionType, payload })
const deliveryOf = ({ freight }: BasketState) => ({
  addressId: freight.selectedAddress?.id,
  freightOptionId: freight.selectedOption,
})

/** The store tells how the step went; nobody waits. */
const take = (request: ReturnType<typeof stepTo>, state: BasketState) =>
  void synchronizeSession(request, state).catch(() => undefined)

/** Takes the session to its payment step. The shell's checkout takes over where that fails. */
export const goToPayment = (state: BasketState) => take(stepTo('GO_TO_PAYMENT', state), state)

/** Takes it to the coupons, for a basket that goes there. */
export const proceedToCoupon = (state: BasketState, place: { zipCode: string; freightOptionId: string }) =>
  take(stepTo('GO_TO_COUPON', state, place), state)

const checkOut = () => orElse('Erro: ', undefined, proceedToLegacyCheckout)

/** Leads from the basket to the payment: the shell's checkout, unless a session has one of its own. */
export async function proceedToPayment() {
  const state = basketStore.getState()
  basketStore.dispatch({ type: BUY_BUTTON_CLICKED })
  if (isPaymentEnable(state) && isBffEnable(state)) goToPayment(state)
  else await checkOut()
  // The buttons wait for a while, whatever becomes of it.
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
