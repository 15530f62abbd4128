import { createAction } from '@reduxjs/toolkit'

// What customers do that no part of the store keeps.

export const viewInstallmentMethod = createAction<unknown>('VIEW_INSTALLMENT_METHOD')
export const selectSocialShare = createAction<unknown>('SELECT_SOCIAL_SHARE')
export const synopsisRead = createAction('SYNOPSIS_READ')
export const synopsisSeeMore = createAction('SYNOPSIS_SEE_MORE')
