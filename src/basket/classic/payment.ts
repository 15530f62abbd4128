import { logFailure } from '../../core/failures'
import { proceedToLegacyCheckout } from '../navigation/checkout'
import { basketStore } from '../store/basketStore'
import { BUY_BUTTON_CLICKED, BUY_BUTTON_ENABLED } from '../store/continueButton'

/** Hands the cart over to the shell's checkout. The buttons wait for a while, whatever becomes of it. */
export async function proceedToPayment() {
  const { timeoutToEnableBuyButton = 0 } = basketStore.getState().config
  basketStore.dispatch({ type: BUY_BUTTON_CLICKED })
  await proceedToLegacyCheckout().catch((failure: unknown) => logFailure('Erro: ', failure))
  setTimeout(() => basketStore.dispatch({ type: BUY_BUTTON_ENABLED }), timeoutToEnableBuyButton)
}
