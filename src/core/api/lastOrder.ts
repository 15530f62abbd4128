import { readRecords, type Given } from '../answers'
import { readFields, texts, type Readers } from './readFields'

/** How far the customer's last order is; only its first delivery shows. */
export type LastOrder = { orderId?: string; deliveries?: LastDelivery[] }

/** Its dates are texts "DD/MM/YYYY", there once what they tell of is known. */
export type LastDelivery = {
  /** The status in words. */
  message?: string
  /** Something is wrong with the delivery. */
  warning?: unknown
  orderDate?: string
  sentDate?: string
  deliveryPromissedDate?: string
  deliveredDate?: string
  orderLines?: LastOrderLine[]
}
export type LastOrderLine = { productId?: string; images?: { big?: string; small?: string }[] }

const line: Readers = {
  ...texts('productId'),
  images: (value) => readRecords(value, (one) => readFields(one, texts('big', 'small'))),
}
const delivery: Readers = {
  ...texts('message', 'orderDate', 'sentDate', 'deliveryPromissedDate', 'deliveredDate'),
  orderLines: (value) => readRecords(value, (one) => readFields(one, line)),
}
const order: Readers = {
  ...texts('orderId'),
  deliveries: (value) => readRecords(value, (one) => readFields(one, delivery)),
}

export const readLastOrder = (record: Given) => readFields(record, order) as LastOrder
