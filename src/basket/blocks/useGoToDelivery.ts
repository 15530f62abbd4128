import { navigateTo } from '../navigation/navigation'
import { ROUTES } from '../navigation/routes'
import { useBffAction } from '../session/useBffAction'
import { BFF_SCREENS } from '../session/vocabulary'

/** Opens the choice of delivery at once; the session follows. */
export function useGoToDelivery() {
  const [goToDelivery] = useBffAction(BFF_SCREENS.BASKET, 'GO_TO_DELIVERY', {
    onMutate: () => navigateTo(ROUTES.FREIGHT),
    // A choice made there takes this step anew.
    onError: () => undefined,
  })
  return () => goToDelivery()
}
