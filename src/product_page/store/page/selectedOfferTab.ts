import { createAction } from '@reduxjs/toolkit'
import { entrySlice } from '../calls/follow'
import { productAndOffersCall } from '../entities/catalogue'

type OfferTab = 'online' | 'pickupStore'
export const selectOfferTab = createAction<OfferTab>('SELECT_OFFER_TAB')
/** The selected tab of offers. The store chain's comes first only if there are no online offers. */
export const selectedOfferTab = entrySlice<OfferTab>('online', ({ on }) => [
  on(productAndOffersCall.success, (_tab, { offers, pickUpStore }) =>
    !offers?.length && pickUpStore?.length ? 'pickupStore' : 'online',
  ),
  on(selectOfferTab, (_tab, chosen) => chosen),
])
