import { cartOf } from '../cart'
import { findProduct, type Product } from '../catalogue/products'
import type { Variation } from '../catalogue/variations'
import type { World } from '../world'

/** A line of the cart with its product; money is in cents. */
export type BasketLine = {
  id: string
  sku: string
  storeId?: string
  sellerStoreId?: string
  product: Product
  variation?: Variation
  quantity: number
  most: number
  cents: number
  services: { id: string; optionId: string; cents: number }[]
}

const mostOfOne = 5

export const basketLines = (world: World, cartId: string) =>
  cartOf(world, cartId).lines.flatMap((line): BasketLine[] => {
    const product = findProduct(line.sku)
    const variation = product?.variations.find(({ sku }) => sku === line.sku)
    const most = Math.min(mostOfOne, variation?.stock ?? 0)
    return product ? [{ services: [], ...line, product, variation, most, cents: product.cents }] : []
  })

export const isSoldOut = ({ most }: BasketLine) => !most
export const totalOf = (lines: BasketLine[]) =>
  lines
    .filter((line) => !isSoldOut(line))
    .reduce(
      (sum, { cents, quantity, services }) =>
        sum + quantity * (cents + services.reduce((all, service) => all + service.cents, 0)),
      0,
    )
