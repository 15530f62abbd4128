import { everyone } from '../people'
import type { BackEndContext } from '../world'
import { ordersOf } from './orders'

/** Links may leave out the customer: the token tells who asks, wherever a service takes it. */
export function personOf({ req }: BackEndContext) {
  const token = req.header('token') ?? req.header('X-QARV-TOKEN') ?? req.query('token')
  return everyone.find((person) => token?.startsWith(person.token))
}

export const placeOf = (context: BackEndContext) => ({
  world: context.var.world,
  origin: context.var.origin,
  brand: context.req.param('brand') ?? '',
})

/** The orders of whoever asks. */
export const askedOrders = (context: BackEndContext) => ordersOf(context.var.world, personOf(context)!)
