import { orElse } from '../../../core/failures'
import { proceedToCheckoutFromBFF } from '../../navigation/checkout'
import { openDeepLink } from '../../navigation/openers'
import { cartIdInUse } from '../../services/cartInUse'
import { getCartId } from '../../shell/credentials'
import type { BffScreenResponse } from '../../bff/protocol'
import { getBffComponent, getBffComponentPayload } from '../../bff/readers'
import { BFF_COMPONENTS } from '../../bff/vocabulary'
import type { SummaryAction } from './summaryPayload'

const leave = (run: () => Promise<unknown>) => void orElse('Erro ao sair da cesta', undefined, run)

/** Opens the shell's checkout for the basket. */
export const onProceedToCheckout = ({ payload }: SummaryAction) =>
  leave(() => proceedToCheckoutFromBFF(payload?.paymentCookies ?? {}))

/** The same if the back end's summary is missing, so that only the id of the cart shown is known. */
export const onProceedWithCart = () =>
  leave(async () => proceedToCheckoutFromBFF({ cartId: (await cartIdInUse()) || (await getCartId()) }))

export const onProceedToStore = ({ payload }: SummaryAction) =>
  void openDeepLink(payload?.storeDeepLink ?? '')

/** Opens the wallet if the session has prepared it, else the shell's checkout. */
export function onProceedToWallet({ screen, components }: BffScreenResponse, action: SummaryAction) {
  if (!screen || screen === 'FALLBACK_PAYMENT') return onProceedToCheckout(action)
  void openDeepLink(getBffComponentPayload('')(getBffComponent(BFF_COMPONENTS.WALLET_DEEP_LINK)(components)))
}
