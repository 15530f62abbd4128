import { createAction } from '@reduxjs/toolkit'
import { isBare, type Answer } from '../session/requests'
import { mergingReducer } from '../store/mergingReducer'
import type { TrackingEntry, TrackingRecord } from './TrackingRecord'

type TrackingState = {
  readonly loading: boolean
  readonly loadingFailed: boolean
  readonly tracking: readonly TrackingEntry[]
}
type TrackingAnswer = Answer<{ tracking?: TrackingRecord }>

const initial: TrackingState = { loading: true, loadingFailed: false, tracking: [] }

const loadingChanged = createAction<Partial<TrackingState>>('ORDER_TRACKING/SET_LOADING')
const trackingArrived = createAction<TrackingState>('ORDER_TRACKING/SET_TRACKING')

/** A new load clears the previous delivery and failure. */
export const setLoading = (loading: boolean) =>
  loadingChanged({ loading, ...(loading && { loadingFailed: false, tracking: [] }) })

/** Shows an answer. If there is none, or it reports no success, loading has failed. */
export function setTracking(answer?: TrackingAnswer) {
  const record = answer?.success === false ? undefined : answer?.result?.tracking
  if (!record || isBare(record)) return loadingChanged({ loading: false, loadingFailed: true })
  return trackingArrived({ tracking: entriesOf(record), loading: false, loadingFailed: false })
}

function entriesOf({ description, images, item, timeline }: TrackingRecord) {
  const entries: (TrackingEntry | undefined)[] = [
    images && { id: 'TRACKING_DETAIL', description, images },
    item && { id: 'TRACKING_ITEM', item },
    timeline && { id: 'TRACKING_TIMELINE', timeline },
  ]
  return entries.filter((entry) => entry !== undefined)
}

export const orderTrackingReducer = mergingReducer(initial, [loadingChanged.type, trackingArrived.type])
