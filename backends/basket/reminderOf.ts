import { productCell } from '../catalogue/cells'
import type { Cart } from './cart'
import { pricedLine } from './pricedLine'

/** The products of a cart for the home's reminder, newest first, with their prices in the cart. */
export const reminderOf = (cart: Cart, origin: string) =>
  cart.lines
    .map(pricedLine)
    .toReversed()
    .flatMap(({ product, isGift, cents, centsBefore: before }) => {
      if (!product || isGift) return []
      const centsBefore = before > cents ? before : undefined
      return productCell({ ...product, cents, centsBefore }, origin)
    })
