import { pictureOf } from '../catalogue/cells'
import type { World } from '../world'
import type { Delivery, Order } from './orders'
import { isPaid, isSent, stages, type StageName } from './stages'

const hour = 3_600_000
const troubled: StageName[] = ['IMPORTANT_INFO', 'CANCELLED']

/** The customer's last order, as the home and the product page show it: first what is still to come or has come. */
export const lastOrderOf = ({ id, placed, deliveries }: Order, world: World, origin: string) => ({
  orderId: id,
  deliveries: deliveries
    .toSorted((one, other) => Number(one.stage === 'CANCELLED') - Number(other.stage === 'CANCELLED'))
    .map((delivery) => deliveryOf(delivery, placed, world, origin)),
})

function deliveryOf({ stage, products }: Delivery, placed: Date, world: World, origin: string) {
  const { step, short } = stages[stage]
  const isThere = isSent(stage) && step === 3
  return {
    eventName: stage,
    message: stage === 'DELIVERED' ? 'Seu pedido chegou' : short[0]!.toUpperCase() + short.slice(1),
    warning: troubled.includes(stage) ? short : undefined,
    orderDate: dateOf(placed),
    deliveryPromissedDate: isPaid(stage) ? dateOf(world.time(48)) : undefined,
    sentDate: isSent(stage) ? dateOf(new Date(placed.getTime() + 9 * hour)) : undefined,
    deliveredDate: isThere ? dateOf(new Date(placed.getTime() + 36 * hour)) : undefined,
    orderLines: products.map((product) => {
      const picture = pictureOf(product, origin)
      return { productId: product.id, images: [{ big: picture, small: picture }] }
    }),
  }
}

const dateOf = (date: Date) =>
  [date.getDate(), date.getMonth() + 1].map((part) => String(part).padStart(2, '0')).join('/') +
  `/${date.getFullYear()}`
