import { getCurrentTime, getTimeInterval } from '../../../content_engine'
import { catalogueSettings } from '../settings'
import { readRecord, writeRecord } from './deviceRecords'
import type { KelmStore } from './KelmStore'

const key = 'KelmStore:OPERATION_TIME_WARNING_AGREED'

/** Whether to show until when an order still arrives today: not for some days after the customer has understood. */
export async function getOperationTimeWarningVisibility() {
  const agreed = await readRecord<string>(key)
  const { intervalToShowWarningInDays = 30 } = catalogueSettings().operationTime ?? {}
  return !agreed || !(getTimeInterval(getCurrentTime(), agreed, 'days') <= intervalToShowWarningInDays)
}

export const setOperationTimeWarning = (store: KelmStore, operationTimeWarningVisibility: boolean) =>
  store.setState({ operationTimeWarningVisibility })

export function agreeOperationTimeWarning(store: KelmStore) {
  setOperationTimeWarning(store, false)
  return writeRecord(key, getCurrentTime())
}
