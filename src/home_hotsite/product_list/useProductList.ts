import { useRef } from 'react'
import { QarvAdsDataSource } from '../../content_engine'
import { BFFService, type ProductCellRecord } from '../../core/api'
import { readList, type ListSetting, type ScreenProperties } from '../../core/config'
import { useLoad } from '../../core/loading'
import { trackAppsFlyerEventViewProductList, trackGAImpressions } from '../../core/tracking'
import { sortOrders } from './sortOrders'

export type ProductListProps = ScreenProperties & { productIds?: ListSetting }

/** The products that the link to the list names, or those that are sponsored on the home page. */
export function useProductList({ productIds, deepLink }: ProductListProps) {
  const tracked = useRef(false)
  return useLoad('products', async () => {
    const isSponsored = deepLink?.query?.toUpperCase().includes('QARVADS=1')
    const cells = isSponsored ? await loadSponsored() : await loadByIds(productIds)
    if (cells.length && !tracked.current) trackList(cells, deepLink?.queryParams?.title)
    tracked.current ||= cells.length > 0
    return sortOrders(cells)
  })
}

async function loadSponsored() {
  const shelf = await QarvAdsDataSource()
  if (!shelf) throw new Error('Sem produtos patrocinados')
  return shelf.productCells
}

/** A list without ids is empty; one whose products can't be had is a failure, which can be tried again. */
async function loadByIds(ids?: ListSetting) {
  const wanted = readList(ids).filter(Boolean)
  const cells = await new BFFService('productList').fetchProductCells(wanted)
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
