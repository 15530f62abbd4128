import {
  DailyOfferList,
  DiscountFlag,
  FilterButton,
  HotOffersCarousel,
  ProductCell,
  ProductListCell,
  ProductsCarousel,
  ProductsGrid,
  RecommendationsCarousel,
} from '../content_blocks'
import type { BlockLoaders } from '../content_engine'

/** The blocks of published pages, by the names under which pages and other blocks reach them. */
export const contentBlocks: BlockLoaders = {
  DailyOfferList: () => DailyOfferList,
  DiscountFlag: () => DiscountFlag,
  FilterButton: () => FilterButton,
  HotOffersCarousel: () => HotOffersCarousel,
  ProductCell: () => ProductCell,
  ProductListCell: () => ProductListCell,
  ProductsCarousel: () => ProductsCarousel,
  ProductsGrid: () => ProductsGrid,
  RecommendationsCarousel: () => RecommendationsCarousel,
}
