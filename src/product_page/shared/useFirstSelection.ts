import { useEffect, useEffectEvent } from 'react'
import { showsUsedOffers } from '../config/showsUsedOffers'
import { isAssorted } from '../product/attributes'
import { isPromotional } from '../product/promotions'
import { currentRoute, navigateUpdate } from '../store/navigation'
import type { PageThunk } from '../store/productState'
import { usePageDispatch } from '../store/usePageState'
import { firstSelection } from './firstSelection'

/** Chooses variations for the customer that need no choice, once when the page opens. */
export function useFirstSelection(productId: string) {
  const dispatch = usePageDispatch()
  const select = useEffectEvent(() => dispatch(selectFirst(productId)))
  useEffect(() => {
    select()
  }, [])
}

const selectFirst =
  (productId: string): PageThunk =>
  (dispatch, getState) => {
    const { choices, configuration, entities, location, nav, session } = getState()
    const choice = choices.get(productId)
    // The choice is stored in the address of the current screen, which may show another product by now.
    if (!choice || currentRoute(nav)?.params.id !== productId) return
    const selection = firstSelection({
      ...choice,
      pickUpStoreOffers: entities.pickUpStoreOffers[productId]?.result ?? [],
      takesFirst: isPromotional(location, configuration) || isAssorted(entities.products[productId]),
      voltage: session.cookies.voltagem,
      hasConditions: showsUsedOffers[configuration.brandNick],
    })
    if (Object.keys(selection).length) dispatch(navigateUpdate(selection))
  }
