import { ProductListCell } from '../../content_blocks'
import { QarvAdsService, type ProductCellRecord } from '../../core/api'
import { HotsiteService, type Opener } from '../../listing'

/** One product of the list; a press opens where it leads, and counts for whoever sponsors it. */
export function ProductRow({ cell, opener }: ProductRowProps) {
  return <ProductListCell {...cell} style={{ minHeight: 120 }} onPress={() => pressProduct(cell, opener)} />
}
type ProductRowProps = { cell: ProductCellRecord; opener: Opener }

function pressProduct(cell: ProductCellRecord, opener: Opener) {
  const ads = new QarvAdsService('productList')
  if (cell.link?.trim()) HotsiteService.openNavigationDeepLink(opener, cell.link)
  else if (cell.prodId) HotsiteService.openProductPage(opener, cell.prodId, ads.getQueryParams(cell))
  else return
  ads.trackAdsProductClick(cell)
}
