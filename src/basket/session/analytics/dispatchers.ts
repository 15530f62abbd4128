import { orElse } from '../../../core/failures'
import type { MetricsCart } from '../../bff/metricsCart'
import { getIntegrationManager } from '../../shell/integrationManager'
import { tell } from '../../store/metrics'
import { runningConfig } from '../queryCache'
import { createCartPageLoadEvent, createViewCartEvent } from './cartEvents'

type Data = Record<string, unknown>
const analytics = () => getIntegrationManager().getAnalytics()

/** Analytics run in the background, and their failures are only logged. */
const state = (name: string) => (data: Data) =>
  orElse('Erro ao disparar metricas de estado', undefined, () => analytics().trackADBState(name, data))

export const dispatchMetricPageLoad = state('page:load')
export const dispatchMetricCartUpdated = state('cart:updated')
export const dispatchMetricExperimentExposure = tell('experiment:exposure')
export const dispatchMetricWalletButtonClick = tell('walletButton:click')
export const dispatchStoreConflictSelectedOption = tell('change:product-pickUpInStore')
export const dispatchMetricAppsFlyerViewCart = (data: Data) =>
  orElse('Erro ao disparar métrica AppsFlyer de page:load', undefined, () =>
    analytics().trackAppsFlyerEvent('af_view_cart', data),
  )

const reportCart = (report: typeof dispatchMetricPageLoad, cart: MetricsCart) =>
  void orElse('Erro ao descrever o carrinho', undefined, async () => {
    void report(createCartPageLoadEvent(cart, runningConfig()))
    void dispatchMetricAppsFlyerViewCart(createViewCartEvent(cart))
  })

/** Reports that the basket has opened with this cart. */
export const dispatchPageLoad = (cart: MetricsCart) => reportCart(dispatchMetricPageLoad, cart)

/** Reports the cart after a change, if the answer contains it. */
export function dispatchCartUpdatedMetrics(cart?: MetricsCart) {
  if (cart) reportCart(dispatchMetricCartUpdated, cart)
}

export const dispatchWalletButtonClickMetrics = (cart: MetricsCart) =>
  orElse('Erro ao disparar metricas de acao', undefined, async () => {
    const context = await getIntegrationManager().getAppContext().getQarvContext()
    await dispatchMetricWalletButtonClick({ cart, sessionId: context?.c_qarvSid })
  })

export const CONFLICT_RESOLUTION_TYPES = { ONLINE: 'ONLINE', PICK_UP_IN_STORE: 'PICK_UP_IN_STORE' } as const

/** Reports which products the customer kept in a store conflict. */
export function dispatchStoreConflictMetrics(choice: string) {
  if (Object.hasOwn(CONFLICT_RESOLUTION_TYPES, choice))
    void dispatchStoreConflictSelectedOption({
      isPickUpInStore: choice === CONFLICT_RESOLUTION_TYPES.PICK_UP_IN_STORE,
    })
}
