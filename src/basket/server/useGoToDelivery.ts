import { ROUTES } from '../navigation/routes'
import { useBffAction } from '../session/useBffAction'
import { BFF_SCREENS } from '../bff/vocabulary'

/** Opens the choice of delivery at once; the session follows. */
export function useGoToDelivery() {
  const [goToDelivery] = useBffAction(BFF_SCREENS.BASKET, 'GO_TO_DELIVERY', {
    opens: ROUTES.FREIGHT,
    // A choice made there takes this step anew.
    onError: () => undefined,
  })
  return () => goToDelivery()
}
