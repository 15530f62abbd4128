import { useRef, useState } from 'react'
import { QarvAdsDataSource } from '../../content_engine'
import { BFFService, type ProductCellRecord } from '../../core/api'
import { readList, type ListSetting, type ScreenProperties } from '../../core/config'
import { useLoad } from '../../core/loading'
import { trackAppsFlyerEventViewProductList, trackGAImpressions } from '../../core/tracking'
import { sortOrders, type Orders } from './sortOrders'

export type ProductListProps = ScreenProperties & { productIds?: ListSetting }

/** The products that the link to the list names, or those that are sponsored on the home page. */
export function useProductList({ productIds, deepLink }: ProductListProps) {
  const tracked = useRef(false)
  const [complete, setComplete] = useState<Orders>()
  const { state, reload } = useLoad('products', async (signal) => {
    const isSponsored = deepLink?.query?.toUpperCase().includes('QARVADS=1')
    const join = (more: ProductCellRecord[]) => signal.aborted || setComplete(() => sortOrders(more))
    const cells = isSponsored ? await loadSponsored() : await loadByIds(productIds, join)
    if (cells.length && !tracked.current) trackList(cells, deepLink?.queryParams?.title)
    tracked.current ||= cells.length > 0
    return sortOrders(cells)
  })
  return { state: state.status === 'ready' && complete ? { ...state, data: complete } : state, reload }
}

async function loadSponsored() {
  const shelf = await QarvAdsDataSource()
  if (!shelf) throw new Error('Sem produtos patrocinados')
  return shelf.productCells
}

/**
 * A list without ids is empty; one whose products can't be had is a failure, which can be tried again.
 * `join` gets the whole list again when late products arrive.
 */
async function loadByIds(ids: ListSetting | undefined, join: (cells: ProductCellRecord[]) => void) {
  const wanted = readList(ids).filter(Boolean)
  const cells = await new BFFService('productList').fetchProductCells(wanted, null, null, undefined, join)
  if (wanted.length && !cells.length) throw new Error('Lista sem produtos')
  return cells
}

function trackList(cells: ProductCellRecord[], name = '') {
  trackAppsFlyerEventViewProductList(cells)
  const products = cells.map((cell, index) => ({
    name: cell.name,
    productId: cell.prodId,
    sku: cell.productSku,
    price: cell.price,
    category: cell.categorySlug,
    position: index + 1,
  }))
  trackGAImpressions('Produto', [{ name, products }], 'Produto')
}
