import { useOpener } from '../../../core/links'
import { withQuery } from '../../../platform/address'
import { useKelmStore } from '../state/KelmStore'
import type { StoreProduct } from '../state/records'
import { freightOptionOf } from '../state/stores'
import type { Change } from './changeLine'
import { changeQuantity } from './changeBasket'
import { tellNotice } from './tellNotice'

const basketLink = 'ovra://cart'

/** What the catalogue's screens do with the basket. */
export function useBasket() {
  const store = useKelmStore()
  const open = useOpener()
  const show = () => {
    const preferredFreightOptionId = freightOptionOf(store.getState())
    open({ deeplink: withQuery(basketLink, { preferredFreightOptionId }) })
    // Told once: from then on the customer changes it there.
    store.setState({ isStoreOfType: false })
  }
  return {
    show,
    change: (product: StoreProduct, change: Change) =>
      void changeQuantity(store, product, change, (notice) => tellNotice(notice, show)),
  }
}
