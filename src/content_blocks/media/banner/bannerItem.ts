import type { FlexTessikModel, PublishedItem } from '../../../content_engine'
import {
  openNavigationDeeplink,
  tellCampaign,
  type ExtraParams,
  type LinkSettings,
} from '../../../core/links'
import { HotsiteService, type Opener } from '../../../listing'
import { tvOfferLink } from '../tvOfferLink'

/** What a banner shows and where it leads. */
export type BannerItem = PublishedItem & {
  link?: string | null
  linkUrl?: string | null
  image?: string | null
  extraParams?: ExtraParams
  kelmBanner?: DiscountContent | null
}

/** What a discount banner is composed of. */
export type DiscountContent = { image?: string; title?: string; subtitle?: string; discount?: string }

export const targetOf = ({ link, linkUrl }: BannerItem) => link || linkUrl

/** Opens a pressed banner, and tells the shell which campaign it belongs to. */
export function openBanner(
  item: BannerItem,
  opener: Opener,
  configs?: LinkSettings,
  model?: FlexTessikModel,
) {
  const { videoId, children } = model?.component ?? {}
  const link = targetOf(item)
  if (videoId) {
    const { tag, idProduto: productIds } = children?.[0] ?? {}
    HotsiteService.openNavigationDeepLinkWithConfigs(
      opener,
      tvOfferLink(videoId, { tag, productIds }),
      configs,
    )
  } else if (link) void openNavigationDeeplink(configs, link)
  tellCampaign(item.extraParams, !videoId)
}
