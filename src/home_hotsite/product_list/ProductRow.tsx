import { ProductListCell } from '../../content_blocks'
import { QarvAdsService, type ProductCellRecord } from '../../core/api'
import type { Open } from '../../core/links'

/** One product of the list; a press opens where it leads, and counts for whoever sponsors it. */
export function ProductRow({ cell, open }: ProductRowProps) {
  return <ProductListCell {...cell} style={{ minHeight: 120 }} onPress={() => pressProduct(cell, open)} />
}
type ProductRowProps = { cell: ProductCellRecord; open: Open }

function pressProduct(cell: ProductCellRecord, open: Open) {
  const ads = new QarvAdsService('productList')
  if (cell.link?.trim()) open({ link: cell.link })
  else if (cell.prodId) open({ product: cell.prodId, parameters: ads.getQueryParams(cell) })
  else return
  ads.trackAdsProductClick(cell)
}
