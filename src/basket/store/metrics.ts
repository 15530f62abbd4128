/*
 * Reports what happens in the basket to the shell's analytics and to the event collector. The
 * metrics middleware calls the functions that take the state, after the reducers have run, so they
 * see the result of the action. It doesn't wait for them, which is why failures are dealt with
 * here. `tell` fixes an action's name first and takes its data later, which gives the ready-made
 * reporters below.
 */
import { HttpClientFactory } from '../../core/api'
import { logFailure, orElse } from '../../core/failures'
import { randomUuid } from '../../core/formats'
import { getIntegrationManager } from '../shell/integrationManager'
import type { BasketState } from './basketState'

/** Reports an action to the shell's analytics. A failure is only logged. */
export const tell = (action: string) => (data?: object) =>
  orElse('Erro ao disparar metricas de acao', undefined, () =>
    getIntegrationManager().getAnalytics().trackADBAction(action, data),
  )
export const dispatchMetricFreightCalculateError = tell('freight:calculate:error')
export const dispatchMetricPurchaseSubmit = tell('purchase:submit')
export const dispatchMetricPurchaseError = tell('purchase:error')
export const dispatchModalOpen = tell('modal:open')

/**
 * Throws without a context, so that the callers' failure handling takes over and no report goes
 * out without the session's data.
 */
const contextOfShell = async () => {
  const context = await getIntegrationManager().getAppContext().getQarvContext()
  if (!context) throw new Error('Contexto do app indisponível')
  return context
}

export async function dispatchFreightCalculateFailed({ freight, basketDomain }: BasketState) {
  // Nobody awaits this promise, so an error that left it would be an unhandled rejection.
  try {
    const { c_qarvSid } = await contextOfShell()
    const data = { cep: freight.cep, cart: basketDomain.cart.data, sessionId: c_qarvSid }
    await dispatchMetricFreightCalculateError(data)
  } catch (failure) {
    logFailure('freight:calculate:error', failure)
  }
}

/**
 * Modals with another id, or with none, aren't reported.
 */
export async function dispatchShowModalMetrics({ modal }: BasketState) {
  if (modal.id === 'PICKUPINSTORE') await dispatchModalOpen({ id: 'conflito-pickUpInStore' })
}

/** The payload of an action, which may contain a delivery quote. */
export type Quoted = { data?: { id?: string } } | undefined

/** Reports to the event collector which delivery options the customer sees. */
export async function dispatchVorlaFreightVisualization(
  { config, freightDomain }: BasketState,
  payload?: Quoted,
) {
  // The collector is optional: a basket whose configuration has none sends nothing.
  const collector = config.api?.vorla?.freightVisualization
  if (!collector) return
  // For `SELECTED_FREIGHT` the middleware passes no payload, so the id comes from the state, which
  // already holds the new quote.
  const freightId = payload?.data?.id ?? freightDomain.selectedFreight.data?.id
  await orElse('freightVisualization', undefined, async () =>
    HttpClientFactory.getDefaultClient(collector).post(
      '',
      {
        brand: config.brand,
        data: { origin: 'basket-native' },
        references: { freightId },
        id: randomUuid(),
        source: 'FREIGHT-COLLECTOR',
      },
      await contextOfShell(),
    ),
  )
}

/** The session's variant in the A/B test of the payment. */
export const getPaymentNativeAbTestMetric = ({ paymentDomain }: BasketState) =>
  paymentDomain.data?.meta?.paymentNativeAB
