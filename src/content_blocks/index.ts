export { CopyCouponButton, type CopyCouponButtonProps } from './coupon/CopyCouponButton'
export { DiscountFlag } from './parts/DiscountFlag'
export { ProductConditionStamp } from './parts/ProductConditionStamp'
export { ProductTile } from './parts/ProductTile'
export { RatingStars } from './parts/RatingStars'
export { ExpandableCard } from './layout/ExpandableCard'
export { Grid, type GridProps } from './layout/Grid'
export { gridCellStyle } from './layout/grid/gridCellStyle'
export { toZembaGridModel } from './layout/grid/toZembaGridModel'
export { ZembaGrid, type ZembaGridProps } from './layout/grid/ZembaGrid'
export {
  ZembaNavigationTabs,
  type ZembaNavigationTabsProps,
} from './layout/navigation_tabs/ZembaNavigationTabs'
export {
  ZembaSelectShowcase,
  type ZembaSelectShowcaseProps,
} from './layout/select_showcase/ZembaSelectShowcase'
export { Banner, type BannerProps } from './media/banner/Banner'
export { BannerWithCarousel, type BannerWithCarouselProps } from './media/BannerWithCarousel'
export { Carousel, type CarouselProps } from './media/Carousel'
export { ContentButton, type ContentButtonProps } from './media/ContentButton'
export { ElevatedCard, type ElevatedCardProps } from './media/ElevatedCard'
export { Gallery, type GalleryProps } from './media/gallery/Gallery'
export { galleryHelper } from './media/gallery/galleryHelper'
export type { GallerySlide } from './media/gallery/GallerySlide'
export { ImageCard } from './media/image_card/ImageCard'
export { ZembaBannerTimer } from './media/ZembaBannerTimer'
export { ZembaMediaBanner } from './media/ZembaMediaBanner'
export { ZembaQarvAdsMediaDisplay } from './media/ZembaQarvAdsMediaDisplay'
export { SellerHeader, type SellerHeaderProps } from './text/seller/SellerHeader'
export { StoreInStoreInfo, type StoreInStoreInfoProps } from './text/seller/StoreInStoreInfo'
export { IFrameUrl } from './text/IFrameUrl'
export { MessageBar } from './text/MessageBar'
export { ZembaRichText } from './text/ZembaRichText'
export { ZembaText } from './text/ZembaText'
export { DailyOfferList, type DailyOfferListProps } from './products/DailyOfferList'
export { ZembaCarousel, type ZembaCarouselProps } from './showcases/carousel/ZembaCarousel'
export { TvShow, type TvShowProps } from './video/cards/TvShow'
export { VideoCarouselItem, type VideoCarouselItemProps } from './video/cards/VideoCarouselItem'
export { VideoProductCard, type VideoProductCardProps } from './video/cards/VideoProductCard'
export { ProductListCell, type ProductListCellProps } from './products/list_cell/ProductListCell'
export { FilterButton, type FilterButtonProps } from './products/FilterButton'
export { ProductCell, type ProductCellProps } from './products/brand_cell/ProductCell'
export { HotOffersCarousel, type HotOffersCarouselProps } from './products/carousels/HotOffersCarousel'
export { ProductsCarousel, type ProductsCarouselProps } from './products/carousels/ProductsCarousel'
export {
  RecommendationsCarousel,
  type RecommendationsCarouselProps,
} from './products/carousels/RecommendationsCarousel'
export { ProductsGrid, type ProductsGridProps } from './products/grid/ProductsGrid'
export {
  ProductListCellContainer,
  type ProductListCellContainerProps,
} from './showcases/vitrine/ProductListCellContainer'
export { ZembaVitrine } from './showcases/vitrine/ZembaVitrine'
export { ZembaVitrineCarouselContainer } from './showcases/vitrine/ZembaVitrineCarouselContainer'
export { ZembaVitrineGrid } from './showcases/vitrine/ZembaVitrineGrid'
export { ZembaVitrinePickupStore } from './showcases/vitrine/ZembaVitrinePickupStore'
export { FilterLoadingOverlay, type FilterLoadingOverlayProps } from './controls/FilterLoadingOverlay'
export { FurnitureSelect, type FurnitureSelectProps } from './controls/furniture/FurnitureSelect'
export { SortSelectionCell, type SortSelectionCellProps } from './controls/SortSelectionCell'
export { ZipcodeSearch, type ZipcodeSearchProps } from './controls/zipcode/ZipcodeSearch'
export { SelectionListItem, type SelectionListItemProps } from './local_sellers/SelectionListItem'
export { ZembaTabShowcase, type ZembaTabShowcaseProps } from './showcases/tab_showcase/ZembaTabShowcase'
export { ProductShowcase, type ProductShowcaseProps } from './showcases/ProductShowcase'
export { Top10Products } from './showcases/top_ten/Top10Products'
export { productQueue } from './video/showcase/productQueue'
export { VideoShowcase, type VideoShowcaseProps } from './video/showcase/VideoShowcase'
export { VideoThumbnail, type VideoThumbnailProps } from './video/VideoThumbnail'
export { YoutubeVideoPlayer, type YoutubeVideoPlayerProps } from './video/YoutubeVideoPlayer'
export {
  ZembaVideoBuyTogetherContainer,
  type ZembaVideoBuyTogetherProps,
} from './video/buy_together/ZembaVideoBuyTogetherContainer'
export { BannerLiveProduct, type BannerLiveProductProps } from './video/tv/BannerLiveProduct'
export { ZembaProgrammingGuide, type ZembaProgrammingGuideProps } from './video/tv/ZembaProgrammingGuide'
export { Countdown } from './text/Countdown'
export { ZembaTitle } from './text/ZembaTitle'
