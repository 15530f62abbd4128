import { dispatchCartUpdatedMetrics } from '../../session/analytics/dispatchers'
import { metricsCartOf } from '../../bff/readers'
import { useBffAction } from '../../session/useBffAction'
import { BFF_SCREENS, type BffActionType } from '../../bff/vocabulary'

/** A request that changes a line of the basket. The resulting cart is reported to analytics. */
export const useLineAction = (type: BffActionType, { onDone, ...options }: LineActionOptions = {}) =>
  useBffAction(BFF_SCREENS.BASKET, type, {
    ...options,
    onSuccess(answer) {
      onDone?.()
      dispatchCartUpdatedMetrics(metricsCartOf(answer))
    },
  })
type LineActionOptions = { onDone?: () => void; onMutate?: () => void; onSettled?: () => void }
