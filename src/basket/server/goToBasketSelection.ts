import { getCurrentRoute, navigateBack, navigateTo } from '../navigation/navigation'
import { keepMeta } from '../session/answers'
import { sessionMetaOf } from '../session/queryCache'
import { BFF_SCREENS } from '../session/vocabulary'

const { BASKET_SELECTION } = BFF_SCREENS

/** Opens the choice among the baskets before the session answers; what it gives closes it again. */
export function setOptmisticBasket() {
  const meta = sessionMetaOf(BASKET_SELECTION)
  navigateTo(BASKET_SELECTION)
  return () => {
    keepMeta(BASKET_SELECTION, meta)
    if (getCurrentRoute() === BASKET_SELECTION) navigateBack()
  }
}
