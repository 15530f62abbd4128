import { createAction } from '@reduxjs/toolkit'
import { entrySlice } from '../calls/follow'
import { productAndOffersCall } from '../entities/catalogue'

type OfferTab = 'online' | 'pickupStore'
export const selectOfferTab = createAction<OfferTab>('SELECT_OFFER_TAB')
/** Which offers are in front: those of the store chain only when there are no others. */
export const selectedOfferTab = entrySlice<OfferTab>('online', ({ on }) => [
  on(productAndOffersCall.success, (_tab, { offers, pickUpStore }) =>
    !offers?.length && pickUpStore?.length ? 'pickupStore' : 'online',
  ),
  on(selectOfferTab, (_tab, chosen) => chosen),
])
