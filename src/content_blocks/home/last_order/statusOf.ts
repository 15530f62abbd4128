import type { LastDelivery } from '../../../core/api'

/** How far a delivery is, in the order in which it gets there. */
const steps = ['error', 'waitingPayment', 'paymentReceived', 'orderShipped', 'delivered'] as const
export type OrderStatus = (typeof steps)[number]

export function statusOf(delivery: LastDelivery): OrderStatus {
  if (delivery.warning) return 'error'
  if (delivery.deliveredDate) return 'delivered'
  if (!delivery.deliveryPromissedDate) return 'waitingPayment'
  return delivery.sentDate ? 'orderShipped' : 'paymentReceived'
}

export const hasReached = (status: OrderStatus, step: OrderStatus) =>
  steps.indexOf(status) >= steps.indexOf(step)

/** Day and month of a date "DD/MM/YYYY"; nothing of any other. */
export const dayAndMonth = (date = '') => /^(\d\d?\/\d\d?)\/\d{4}$/.exec(date)?.[1]
