import {
  Banner,
  Carousel,
  DiscountFlag,
  ExpandableCard,
  IFrameUrl,
  MessageBar,
  ProductListCell,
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
  DiscountFlag: () => DiscountFlag,
  ExpandableCard: () => ExpandableCard,
  IFrameUrl: () => IFrameUrl,
  MessageBar: () => MessageBar,
  ProductListCell: () => ProductListCell,
  ZembaBannerTimer: () => ZembaBannerTimer,
  ZembaMediaBanner: () => ZembaMediaBanner,
  ZembaQarvAdsMediaDisplay: () => ZembaQarvAdsMediaDisplay,
  ZembaRichText: () => ZembaRichText,
  ZembaText: () => ZembaText,
}
