import { productCell } from '../catalogue/cells'
import type { Cart } from './cart'
import { pricedLine } from './pricedLine'

/** What is in a cart as the home reminds of it: the newest first, each for what it costs there. */
export const reminderOf = (cart: Cart, origin: string) =>
  cart.lines
    .map(pricedLine)
    .toReversed()
    .flatMap(({ product, isGift, cents, centsBefore: before }) => {
      if (!product || isGift) return []
      const centsBefore = before > cents ? before : undefined
      return productCell({ ...product, cents, centsBefore }, origin)
    })
