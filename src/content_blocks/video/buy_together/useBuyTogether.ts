import { useState } from 'react'
import { tellRefusedStep } from '../../../brand_views'
import { productIdsOf, useProductCells, type PublishedItem } from '../../../content_engine'
import { CartService, type ProductCellRecord } from '../../../core/api'
import { orElse } from '../../../core/failures'
import { openDeeplink } from '../../../core/links'
import { callShell } from '../../../core/shell'
import { isInStock } from '../../parts/productState'

/** How long the button rests after an attempt, in milliseconds. */
const rest = 2000

/** Products to buy in one go: all that can be bought are chosen at first. */
export function useBuyTogether(items: PublishedItem[] | undefined, brand: string, screen: string) {
  const [left, setLeft] = useState<ReadonlySet<string>>(new Set())
  const [sending, setSending] = useState(false)
  const { cells } = useProductCells(productIdsOf(items), screen)
  const products = cells.some(isInStock) ? cells : []
  const chosen = products.filter((product) => isInStock(product) && !left.has(product.prodId))

  function toggle(product: ProductCellRecord) {
    if (sending || !isInStock(product)) return
    const next = new Set(left)
    if (!next.delete(product.prodId)) next.add(product.prodId)
    setLeft(next)
  }

  /** Completes when the button may be pressed again. */
  async function buy() {
    setSending(true)
    const status = await orElse('ZembaVideoBuyTogether error: ', undefined, async () => {
      const cartId = await callShell('CartManager', 'getCartId')
      return (await new CartService(screen).fetchCartFiller(cartId, chosen)).status
    })
    if (status === 200) void openDeeplink(`${brand}://cart`)
    else tellRefusedStep()
    await new Promise((resolve) => setTimeout(resolve, rest))
    setSending(false)
  }
  return { products, chosen, sending, toggle, buy }
}
