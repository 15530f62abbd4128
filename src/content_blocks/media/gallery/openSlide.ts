import type { BlockConfigs } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import {
  addQueryParam,
  openNavigationDeeplink,
  openProductPage,
  tellCampaign,
  type ExtraParams,
} from '../../../core/links'

export type PressedRecord = { prodId?: string; productId?: string; link?: string; extraParams?: ExtraParams }

/** Opens the product or the link of a pressed slide, with the offers of the page's seller if it has one. */
export function openSlide(record: PressedRecord, { configs, sellerId }: Page) {
  const { link } = record
  const productId = record.prodId || record.productId
  if (productId) {
    const brand = configs?.brand || BrandManager.brand
    void openProductPage(brand, productId, sellerId ? [`sellerId=${sellerId}`] : [])
  } else if (link) {
    void openNavigationDeeplink(configs, sellerId ? addQueryParam(link, 'sellerId', sellerId) : link)
  }
  tellCampaign(record.extraParams)
}
type Page = { configs?: BlockConfigs; sellerId?: string }
