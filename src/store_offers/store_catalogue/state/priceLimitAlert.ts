import { keyOf, readRecord, writeRecord } from './deviceRecords'

const keyFor = (customerId?: string) => keyOf('DONT_SHOW_PRICE_LIMIT_ALERT', customerId)

/** Whether the minimum-order notice may show: the customer can turn it off. */
export const canShowPriceLimitAlert = async (customerId?: string) =>
  (await readRecord<boolean>(keyFor(customerId))) ?? true

export const saveCanShowPriceLimitAlert = (customerId: string | undefined, canShow: boolean) =>
  writeRecord(keyFor(customerId), canShow)
