import { logFailure } from '../../../core/failures'
import { gate } from '../../../core/timing'
import { proceedToCheckoutFromBFF } from '../../navigation/checkout'
import { openDeepLink } from '../../navigation/openers'
import type { BffScreenResponse } from '../../session/protocol'
import { getBffComponent, getBffComponentPayload } from '../../session/readers'
import { BFF_COMPONENTS } from '../../session/vocabulary'
import { getIntegrationManager } from '../../shell/integrationManager'
import type { SummaryAction } from './summaryPayload'

/** Runs once for presses that follow each other within a second. */
function once<Given extends unknown[]>(run: (...given: Given) => Promise<unknown>) {
  const mayRun = gate(1000, { waitsForQuiet: true })
  return (...given: Given) => {
    if (mayRun()) run(...given).catch((failure: unknown) => logFailure('Erro ao sair da cesta', failure))
  }
}

/** Hands the basket over to the shell's checkout. */
export const onProceedToCheckout = once(({ payload }: SummaryAction) =>
  proceedToCheckoutFromBFF(payload?.paymentCookies ?? {}),
)

/** The same, where the back end tells nothing but that there is a basket. */
export const onProceedWithCart = once(async () =>
  proceedToCheckoutFromBFF({ cartId: await getIntegrationManager().getCartManager().getCartId() }),
)

export const onProceedToStore = once(({ payload }: SummaryAction) =>
  openDeepLink(payload?.storeDeepLink ?? ''),
)

const openWallet = once(openDeepLink)

/** Opens the wallet that the session has prepared, else the checkout. */
export function onProceedToWallet({ screen, components }: BffScreenResponse, action: SummaryAction) {
  if (!screen || screen === 'FALLBACK_PAYMENT') return onProceedToCheckout(action)
  openWallet(getBffComponentPayload('')(getBffComponent(BFF_COMPONENTS.WALLET_DEEP_LINK)(components)))
}
