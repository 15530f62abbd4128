import { dispatchCartUpdatedMetrics } from '../../session/analytics/dispatchers'
import { metricsCartOf } from '../../session/readers'
import { useBffAction } from '../../session/useBffAction'
import { BFF_SCREENS, type BffActionType } from '../../session/vocabulary'

/** A step that changes a line of the basket; analytics learn of the cart that it leaves. */
export const useLineAction = (type: BffActionType, { onDone, onSettled }: LineActionOptions = {}) =>
  useBffAction(BFF_SCREENS.BASKET, type, {
    onSuccess(answer) {
      onDone?.()
      dispatchCartUpdatedMetrics(metricsCartOf(answer))
    },
    onSettled,
  })
type LineActionOptions = { onDone?: () => void; onSettled?: () => void }
