import {
  Banner,
  Carousel,
  ExpandableCard,
  IFrameUrl,
  MessageBar,
  ZembaBannerTimer,
  ZembaMediaBanner,
  ZembaQarvAdsMediaDisplay,
  ZembaRichText,
  ZembaText,
} from '../content_blocks'
import type { BlockLoaders } from '../content_engine'

/** The blocks of published pages, by the names under which pages and other blocks reach them. */
export const contentBlocks: BlockLoaders = {
  Banner: () => Banner,
  Carousel: () => Carousel,
  ExpandableCard: () => ExpandableCard,
  IFrameUrl: () => IFrameUrl,
  MessageBar: () => MessageBar,
  ZembaBannerTimer: () => ZembaBannerTimer,
  ZembaMediaBanner: () => ZembaMediaBanner,
  ZembaQarvAdsMediaDisplay: () => ZembaQarvAdsMediaDisplay,
  ZembaRichText: () => ZembaRichText,
  ZembaText: () => ZembaText,
}
