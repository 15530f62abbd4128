import { gate } from '../../core/timing'
import { isStoreDeepLinkEnabled } from '../config/flags'
import { navigateTo } from '../navigation/navigation'
import { openDefaultKelmStorePage, openHomePage, openStorePage } from '../navigation/openers'
import { ROUTES } from '../navigation/routes'
import { proceedToCoupon, proceedToPayment, proceedToWallet } from '../payment/proceed'
import { basketStore } from '../store/basketStore'
import { getSelectedFreight } from '../store/summarySelectors'
import { shouldShowStoreConflictModal } from './storeConflict'
import { openStoreConflict } from './StoreConflictModal'

const mayCheckOut = gate(1000, { waitsForQuiet: true })
const mayOpenWallet = gate(1000, { waitsForQuiet: true })

/** If the cart has a store conflict, the customer resolves it first. */
export function onProceedToCheckout() {
  if (!mayCheckOut()) return
  if (shouldShowStoreConflictModal(basketStore.getState())) openStoreConflict()
  else void proceedToPayment()
}

export function onProceedToWallet() {
  if (mayOpenWallet()) void proceedToWallet()
}

export function onProceedToCoupon() {
  const state = basketStore.getState()
  proceedToCoupon(state, getSelectedFreight(state))
  navigateTo(ROUTES.TICKET)
}

/** Opens the store's own page, else the page of all stores, else the home page. */
export function onProceedToStore(storeId?: string | number, sellerId?: string | number) {
  const state = basketStore.getState()
  const { brand = '', storePageDeepLink, defaultStorePageDeepLink } = state.config
  if (isStoreDeepLinkEnabled(state) && storePageDeepLink && storeId && sellerId)
    void openStorePage(storePageDeepLink, storeId, sellerId)
  else if (defaultStorePageDeepLink) void openDefaultKelmStorePage(defaultStorePageDeepLink)
  else openHomePage(brand)
}
