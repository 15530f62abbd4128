import type { PublishedItem } from '../../../content_engine'
import {
  extraParams,
  getProductIdFromLink,
  isProductPageLink,
  tellCampaign,
  type LinkSettings,
} from '../../../core/links'
import { HotsiteService, type Opener } from '../../../listing'

/** Opens a pressed item of a grid whose page leaves that to it, after telling the shell of its campaign. */
export function openGridItem(item: PublishedItem, opener: Opener, configs?: LinkSettings) {
  tellCampaign(extraParams(item))
  const { linkUrl, link, url, linkurl } = item as Partial<Record<string, string>>
  const target = linkUrl || link || url || linkurl
  const productId = isProductPageLink(target) && getProductIdFromLink(target)
  if (productId) HotsiteService.openProductPage(opener, productId)
  else HotsiteService.openNavigationDeepLinkWithConfigs(opener, target, configs)
}
