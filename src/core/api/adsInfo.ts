import { listOf, readText } from '../answers'
import type { AdsInfo, ProductCellRecord } from './productCell'

/** Sponsored or recommended products. Those without an id lead nowhere, so they are skipped. */
export const readAds = listOf<AdsInfo>(
  { id: readText, url: readText, clickTrackingURL: readText, queryString: readText },
  'id',
)

/** Adds to each cell the sponsored or recommended product with the same id. */
export function addAdsInfoToProductCells(cells?: ProductCellRecord[] | null, ads?: AdsInfo[] | null) {
  if (!cells || !ads) return []
  return cells.map((cell) => {
    const adsInfo = ads.find(({ id }) => id === cell.prodId)
    return adsInfo ? { ...cell, adsInfo } : cell
  })
}

/** What an ad adds to the address of its product page: "name=value" texts. */
export const getQueryParams = ({ adsInfo }: Pick<ProductCellRecord, 'adsInfo'>) =>
  adsInfo?.queryString ? adsInfo.queryString.split('&') : []
