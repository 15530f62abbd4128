import { QarvAdsService, type ProductCellRecord } from '../../../core/api'
import { priceToValueString, removeEmptyAttributes } from '../../../core/formats'
import { trackGAEvent } from '../../../core/tracking'
import { HotsiteService, type HotsiteStore } from '../../../listing'
import { productParameters } from './productParameters'

/** Opens a product of the listing and counts the click; positions count from 0. */
export function pressProduct(page: HotsiteStore, cell: ProductCellRecord, position: number) {
  const { state } = page
  HotsiteService.openProductPage(page, cell.prodId, productParameters(cell, position, state))
  const { prime, freeshipping } = cell.stamps ?? {}
  trackGAEvent(
    'click',
    'product',
    'app',
    'Busca',
    removeEmptyAttributes({
      pr1id: cell.prodId,
      pr1pr: priceToValueString(cell.price ?? ''),
      pr1ps: String(position + 1),
      pal: 'Grid Busca',
      pr1cd80: cell.offerId,
      pr1cd65: prime?.toString(),
      pr1cd89: freeshipping?.toString(),
    }),
  )
  if (cell.adsInfo && (state.type === 'search' || state.type === 'category'))
    new QarvAdsService('hotsite').trackAdsProductClick(cell)
}
