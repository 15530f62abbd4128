import {
  Banner,
  Carousel,
  ExpandableCard,
  IFrameUrl,
  MessageBar,
  TvShow,
  VideoCarouselItem,
  VideoProductCard,
  ZembaBannerTimer,
  ZembaCarousel,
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
  TvShow: () => TvShow,
  VideoCarouselItem: () => VideoCarouselItem,
  VideoProductCard: () => VideoProductCard,
  ZembaBannerTimer: () => ZembaBannerTimer,
  ZembaCarousel: () => ZembaCarousel,
  ZembaMediaBanner: () => ZembaMediaBanner,
  ZembaQarvAdsMediaDisplay: () => ZembaQarvAdsMediaDisplay,
  ZembaRichText: () => ZembaRichText,
  ZembaText: () => ZembaText,
}
