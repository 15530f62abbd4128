import type { PublishedItem } from '../../../content_engine'
import type { ExtraParams } from '../../../core/links'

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
