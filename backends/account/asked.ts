import { everyone } from '../people'
import type { BackEndContext } from '../world'
import { ordersOf } from './orders'

/** Finds the customer by the token, because links may leave out the customer's id. */
export function personOf({ req }: BackEndContext) {
  const token = req.header('token') ?? req.header('X-QARV-TOKEN') ?? req.query('token')
  return everyone.find((person) => token?.startsWith(person.token))
}

export const placeOf = (context: BackEndContext) => ({
  world: context.var.world,
  origin: context.var.origin,
  brand: context.req.param('brand') ?? '',
})

/** The orders of the customer who sends the request. */
export const askedOrders = (context: BackEndContext) => ordersOf(context.var.world, personOf(context)!)
