import { pictureOf } from '../catalogue/cells'
import type { World } from '../world'
import { dateOf } from './dates'
import { arrivalOf, promisedFor, type Delivery, type Order } from './orders'
import { isPaid, isSent, stages, type StageName } from './stages'

const hour = 3_600_000
const troubled: StageName[] = ['IMPORTANT_INFO', 'CANCELLED']

/** The customer's last order, as the home and the product page show it; cancelled deliveries come last. */
export const lastOrderOf = (order: Order, world: World, origin: string) => ({
  orderId: order.id,
  deliveries: order.deliveries
    .toSorted((one, other) => Number(one.stage === 'CANCELLED') - Number(other.stage === 'CANCELLED'))
    .map((delivery) => deliveryOf(delivery, order, world, origin)),
})

function deliveryOf({ stage, products }: Delivery, order: Order, world: World, origin: string) {
  const { placed, isPickUp } = order
  const { step, short } = stages[stage]
  const isThere = isSent(stage) && step === 3
  return {
    eventName: stage,
    message: stage === 'DELIVERED' ? 'Seu pedido chegou' : short[0]!.toUpperCase() + short.slice(1),
    warning: troubled.includes(stage) ? short : undefined,
    orderDate: dateOf(placed),
    deliveryPromissedDate: isPaid(stage) ? dateOf(promisedFor(order, world)) : undefined,
    sentDate: isSent(stage) && !isPickUp ? dateOf(new Date(placed.getTime() + 9 * hour)) : undefined,
    deliveredDate: isThere ? dateOf(arrivalOf(order)) : undefined,
    orderLines: products.map((product) => {
      const picture = pictureOf(product, origin)
      return { productId: product.id, images: [{ big: picture, small: picture }] }
    }),
  }
}
