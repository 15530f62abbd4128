import { gate } from '../../core/timing'
import { isStoreDeepLinkEnabled } from '../config/flags'
import { navigateTo } from '../navigation/navigation'
import { openDefaultKelmStorePage, openHomePage, openStorePage } from '../navigation/openers'
import { ROUTES } from '../navigation/routes'
import { basketStore } from '../store/basketStore'
import { showModalAction } from '../store/modal'
import { proceedToCoupon, proceedToPayment, proceedToWallet } from './payment'

const quiet = { waitsForQuiet: true }
const [mayCheckOut, mayOpenWallet] = [gate(1000, quiet), gate(1000, quiet)]

/** A cart whose lines can't go together must be settled first. */
export function onProceedToCheckout() {
  if (!mayCheckOut()) return
  const state = basketStore.getState()
  if (shouldShowStoreConflictModal(state))
    basketStore.dispatch(showModalAction(<StoreConflictModalContainer />, { id: getStoreConflictType(state) }))
  else void proceedToPayment()
}

export function onProceedToWallet() {
  if (mayOpenWallet()) void proceedToWallet()
}

export function onProceedToCoupon() {
  proceedToCoupon()
  navigateTo(ROUTES.TICKET)
}

/** The store's own page, else the one of all stores; brands without one have their home page. */
export function onProceedToStore(storeId?: string | number, sellerId?: string | number) {
  const state = basketStore.getState()
  const { brand = '', storePageDeepLink, defaultStorePageDeepLink } = state.config
  if (isStoreDeepLinkEnabled(state) && storePageDeepLink && storeId && sellerId)
    void openStorePage(storePageDeepLink, storeId, sellerId)
  else if (defaultStorePageDeepLink) void openDefaultKelmStorePage(defaultStorePageDeepLink)
  else openHomePage(brand)
}
