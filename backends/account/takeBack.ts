import type { Bought, Delivery, Order } from './orders'

type Line = { order: Order; delivery: Delivery; product: Bought }
type Change = Pick<Delivery, 'stage' | 'changed' | 'isReturn'>

/**
 * Cancels or takes back some units of a line, and says whether that worked. The rest of the delivery isn't affected.
 */
export function takeBack({ order, delivery, product }: Line, units: number, change: Change) {
  const { stage, products } = delivery
  const isTaken = stage === 'CANCELLED' || stage === 'EXCHANGE_INCLUDED'
  if (isTaken || !Number.isInteger(units) || units < 1 || units > product.units) return false
  const taken = { ...change, cancelledAt: change.stage === 'CANCELLED' ? stage : undefined }
  if (products.length === 1 && units === product.units) Object.assign(delivery, taken)
  else {
    const id = `${order.id.slice(3)}${order.deliveries.length + 1}`
    const takenFrom = delivery.takenFrom ?? delivery.id
    order.deliveries.push({ ...taken, id, takenFrom, products: [{ ...product, units }] })
    product.units -= units
    delivery.products = products.filter((one) => one.units)
  }
  return true
}
