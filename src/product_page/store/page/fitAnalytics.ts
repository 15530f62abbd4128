import { createAction } from '@reduxjs/toolkit'
import { formatError } from '../../requests/refusal'
import { entrySlice } from '../calls/follow'

export const fetchFitAnalyticsSuccess = createAction<unknown>('FETCH_FITANALYTICS_SUCCESS')
export const fetchFitAnalyticsFailure = createAction('FETCH_FITANALYTICS_FAILURE', (failure: unknown) => ({
  payload: formatError(failure),
  error: true,
}))
export const showFitAnalyticsModal = createAction('SHOW_FITANALYTICS_MODAL')
export const hideFitAnalyticsModal = createAction('HIDE_FITANALYTICS_MODAL')
/** Whether the size adviser is available, and whether it is open. */
export const fitAnalytics = entrySlice({ isAvailable: false, isVisible: false }, ({ on }) => [
  on(fetchFitAnalyticsSuccess, (adviser) => ({ ...adviser, isAvailable: true })),
  on(fetchFitAnalyticsFailure, (adviser) => ({ ...adviser, isAvailable: false })),
  on(showFitAnalyticsModal, (adviser) => ({ ...adviser, isVisible: true })),
  on(hideFitAnalyticsModal, (adviser) => ({ ...adviser, isVisible: false })),
])
