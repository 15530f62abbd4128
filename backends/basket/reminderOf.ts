import { productCell } from '../catalogue/cells'
import { money } from '../catalogue/money'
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
      const cell = productCell({ ...product, cents, centsBefore }, origin)
      // How it will be paid is decided later.
      return { ...cell, price: money(cents), priceHeadline: centsBefore ? cell.priceHeadline : undefined }
    })
