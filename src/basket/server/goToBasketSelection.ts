import { getCurrentRoute, navigateBack } from '../navigation/navigation'
import { keepMeta } from '../session/answers'
import { sessionMetaOf } from '../session/queryCache'
import { BFF_SCREENS } from '../bff/vocabulary'

const { BASKET_SELECTION } = BFF_SCREENS

/** Optimistic update: the choice among baskets opens before the session answers. Returns the rollback. */
export function setOptmisticBasket() {
  const meta = sessionMetaOf(BASKET_SELECTION)
  return () => {
    keepMeta(BASKET_SELECTION, meta)
    if (getCurrentRoute() === BASKET_SELECTION) navigateBack()
  }
}
