import { createAction } from '@reduxjs/toolkit'
import { formatError } from '../../core/text/formatError'
import { entrySlice } from '../calls/follow'
import { pageCall, productAndOffersCall, type OfferedServices } from '../entities/catalogue'

type OfferTab = 'online' | 'pickupStore'
export const selectOfferTab = createAction<OfferTab>('SELECT_OFFER_TAB')
/** Which offers are in front: those of the store chain only when there are no others. */
export const selectedOfferTab = entrySlice<OfferTab>('online', ({ on }) => [
  on(productAndOffersCall.success, (_tab, { offers, pickUpStore }) =>
    !offers?.length && pickUpStore?.length ? 'pickupStore' : 'online',
  ),
  on(selectOfferTab, (_tab, chosen) => chosen),
])

/** What the services page offers, once it is loaded. */
export const offeredServices = entrySlice<Partial<OfferedServices>>({}, ({ on }) => [
  on(pageCall.success, (before, { page, sku, services, installmentQuantity }) =>
    page.type === 'services' ? { sku, services, installmentQuantity } : before,
  ),
])

type ChosenService = {
  readonly id: string
  readonly skuProduct: string
  /** Absent when the customer goes without the service. */
  readonly skuService?: string
}
export const toggleService = createAction<ChosenService>('TOGGLE_SERVICE')
/** One choice for each service and product. */
export const selectedServices = entrySlice<readonly ChosenService[]>([], ({ on }) => [
  on(toggleService, (chosen, service) => {
    const isOther = ({ id, skuProduct }: ChosenService) =>
      id !== service.id || skuProduct !== service.skuProduct
    return [...chosen.filter(isOther), ...(service.skuService ? [service] : [])]
  }),
])

export const fetchFitAnalyticsSuccess = createAction<unknown>('FETCH_FITANALYTICS_SUCCESS')
export const fetchFitAnalyticsFailure = createAction('FETCH_FITANALYTICS_FAILURE', (failure: unknown) => ({
  payload: formatError(failure),
  error: true,
}))
export const showFitAnalyticsModal = createAction('SHOW_FITANALYTICS_MODAL')
export const hideFitAnalyticsModal = createAction('HIDE_FITANALYTICS_MODAL')
/** Whether the size adviser is there, and open. */
export const fitAnalytics = entrySlice({ isAvailable: false, isVisible: false }, ({ on }) => [
  on(fetchFitAnalyticsSuccess, (adviser) => ({ ...adviser, isAvailable: true })),
  on(fetchFitAnalyticsFailure, (adviser) => ({ ...adviser, isAvailable: false })),
  on(showFitAnalyticsModal, (adviser) => ({ ...adviser, isVisible: true })),
  on(hideFitAnalyticsModal, (adviser) => ({ ...adviser, isVisible: false })),
])

export const viewInstallmentMethod = createAction<unknown>('VIEW_INSTALLMENT_METHOD')
export const selectSocialShare = createAction<unknown>('SELECT_SOCIAL_SHARE')
export const synopsisRead = createAction('SYNOPSIS_READ')
export const synopsisSeeMore = createAction('SYNOPSIS_SEE_MORE')
