import type { BlockConfigs } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { addQueryParam, openNavigationDeeplink, tellCampaign } from '../../../core/links'
import { HotsiteService, type Opener } from '../../../listing'
import { tvOfferLink } from '../../media/tvOfferLink'
import type { CarouselItem } from './useCarouselItems'

const brandOf = (configs?: BlockConfigs) => configs?.brand || BrandManager.brand

/** Opens a product's page, or the video that shows it. */
export function openProduct(item: CarouselItem, opener: Opener, configs?: BlockConfigs) {
  const { videoId, prodId } = item
  if (videoId && prodId) openVideo(videoId, opener, configs, prodId)
  else if (prodId) HotsiteService.openProduct(opener, prodId, brandOf(configs))
  tellCampaign(item.extraParams, !videoId)
}

export const openVideo = (videoId: string, opener: Opener, configs?: BlockConfigs, productIds?: string) =>
  HotsiteService.openNavigationDeepLinkWithConfigs(opener, tvOfferLink(videoId, { productIds }), configs)

export function openShow(item: CarouselItem, configs?: BlockConfigs, sellerId?: string) {
  if (typeof item.url !== 'string' || !item.url) return
  void openNavigationDeeplink(configs, addQueryParam(item.url, 'sellerId', sellerId) || item.url)
  tellCampaign(item.extraParams)
}

/** Opens the very offer that the card shows. */
export function openOffer(item: CarouselItem, opener: Opener, configs?: BlockConfigs) {
  const { prodId, offerId, additionalInfo, pickupStoreIncluded, pickupStoreExclusive } = item
  tellCampaign(item.extraParams)
  if (!prodId) return
  const token = additionalInfo?.buyboxToken
  HotsiteService.openProduct(opener, prodId, brandOf(configs), [
    ...(token ? [`buyboxToken=${token}`] : []),
    ...(offerId ? [`offerId=${offerId}`] : []),
    `isO2O=${Boolean(pickupStoreIncluded || pickupStoreExclusive)}`,
  ])
}
