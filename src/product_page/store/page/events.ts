import { createAction } from '@reduxjs/toolkit'

// Customers' actions that no reducer stores.

export const viewInstallmentMethod = createAction<unknown>('VIEW_INSTALLMENT_METHOD')
export const selectSocialShare = createAction<unknown>('SELECT_SOCIAL_SHARE')
export const synopsisRead = createAction('SYNOPSIS_READ')
export const synopsisSeeMore = createAction('SYNOPSIS_SEE_MORE')
