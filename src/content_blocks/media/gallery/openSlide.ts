import type { BlockConfigs } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { addQueryParam, openNavigationDeeplink, openProductPage, type ExtraParams } from '../../../core/links'
import { AppContext } from '../../../core/shell'

export type PressedRecord = { prodId?: string; productId?: string; link?: string; extraParams?: ExtraParams }

/** Opens the product or the link of a pressed slide, with the offers of the page's seller if it has one. */
export function openSlide(record: PressedRecord, { configs, sellerId }: Page) {
  const { link, extraParams } = record
  const productId = record.prodId || record.productId
  if (productId) {
    const brand = configs?.brand || BrandManager.brand
    void openProductPage(brand, productId, sellerId ? [`sellerId=${sellerId}`] : [])
  } else if (link) {
    void openNavigationDeeplink(configs, sellerId ? addQueryParam(link, 'sellerId', sellerId) : link)
  }
  if (extraParams) AppContext.setExternalParameters(extraParams, true)
}
type Page = { configs?: BlockConfigs; sellerId?: string }
