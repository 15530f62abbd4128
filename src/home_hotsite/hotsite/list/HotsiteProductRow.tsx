import { ProductListCell } from '../../../content_blocks'
import type { ProductCellRecord } from '../../../core/api'
import { pressProduct } from '../press/pressProduct'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePageContext'

export function HotsiteProductRow({ cell, position }: { cell: ProductCellRecord; position: number }) {
  const page = useHotsitePage()
  const isSponsored = useHotsiteState(({ adsIds }) => adsIds.includes(cell.prodId))
  return (
    <ProductListCell
      {...cell}
      showAdBadge={isSponsored}
      style={{ minHeight: 120 }}
      onPress={() => pressProduct(page, cell, position)}
    />
  )
}
