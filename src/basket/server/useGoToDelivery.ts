import { ROUTES } from '../navigation/routes'
import { useBffAction } from '../session/useBffAction'
import { BFF_SCREENS } from '../bff/vocabulary'

/** Opens the choice of delivery at once, before the session answers. */
export function useGoToDelivery() {
  const [goToDelivery] = useBffAction(BFF_SCREENS.BASKET, 'GO_TO_DELIVERY', {
    opens: ROUTES.FREIGHT,
    // A failure needs no notice: the choice made there sends this step again.
    onError: () => undefined,
  })
  return () => goToDelivery()
}
