import { orElse } from '../../../core/failures'
import { proceedToCheckoutFromBFF } from '../../navigation/checkout'
import { openDeepLink } from '../../navigation/openers'
import { getCartId } from '../../shell/credentials'
import type { BffScreenResponse } from '../../bff/protocol'
import { getBffComponent, getBffComponentPayload } from '../../bff/readers'
import { BFF_COMPONENTS } from '../../bff/vocabulary'
import type { SummaryAction } from './summaryPayload'

const leave = (run: () => Promise<unknown>) => void orElse('Erro ao sair da cesta', undefined, run)

/** Hands the basket over to the shell's checkout. */
export const onProceedToCheckout = ({ payload }: SummaryAction) =>
  leave(() => proceedToCheckoutFromBFF(payload?.paymentCookies ?? {}))

/** The same, where the back end tells nothing but that there is a basket. */
export const onProceedWithCart = () =>
  leave(async () => proceedToCheckoutFromBFF({ cartId: await getCartId() }))

export const onProceedToStore = ({ payload }: SummaryAction) =>
  void openDeepLink(payload?.storeDeepLink ?? '')

/** Opens the wallet that the session has prepared, else the checkout. */
export function onProceedToWallet({ screen, components }: BffScreenResponse, action: SummaryAction) {
  if (!screen || screen === 'FALLBACK_PAYMENT') return onProceedToCheckout(action)
  void openDeepLink(getBffComponentPayload('')(getBffComponent(BFF_COMPONENTS.WALLET_DEEP_LINK)(components)))
}
