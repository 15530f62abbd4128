/*
 * Prices a cart's lines and keeps those with a known product, so callers can read it unchecked; a
 * priced quantity of 0 means sold out.
 */
import { cartOf } from '../basket/cart'
import { pricedLine, type PricedLine } from '../basket/pricedLine'
import type { Product } from '../catalogue/products'
import type { World } from '../world'

/** A line of the cart whose product is known. */
export type BasketLine = PricedLine & { product: Product }
const isKnown = (line: PricedLine): line is BasketLine => Boolean(line.product)

export const basketLines = (world: World, cartId: string) =>
  cartOf(world, cartId).lines.map(pricedLine).filter(isKnown)

export const isSoldOut = ({ quantity }: BasketLine) => !quantity
