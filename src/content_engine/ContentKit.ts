import { createElement } from 'react'
import { EmptyView, type Plugin } from '../core/brand'

/** The blocks that pages and other blocks reach by name. */
export type BlockName =
  | 'AccountLists'
  | 'Banner'
  | 'BannerLiveProduct'
  | 'BannerWithCarousel'
  | 'Carousel'
  | 'Cart'
  | 'CircularTimer'
  | 'Countdown'
  | 'CrossExplorer'
  | 'DailyOfferList'
  | 'DiscountFlag'
  | 'ExpandableCard'
  | 'ExpandableCardContainer'
  | 'FilterButton'
  | 'FurnitureSelect'
  | 'Gallery'
  | 'Grid'
  | 'HomeRecommendation'
  | 'HotOffersCarousel'
  | 'IFrameUrl'
  | 'ImageCard'
  | 'ImageShare'
  | 'KnowYou'
  | 'LastOrder'
  | 'LastViewed'
  | 'LiveCarousel'
  | 'LocalSellers'
  | 'Login'
  | 'MessageBar'
  | 'NetPromoterScoreWrapper'
  | 'Offers'
  | 'PersonalBanner'
  | 'PiloOffers'
  | 'PollContainer'
  | 'PollWrapper'
  | 'ProductCell'
  | 'ProductListCell'
  | 'ProductShowcase'
  | 'ProductsCarousel'
  | 'ProductsGrid'
  | 'ProgressBarTimer'
  | 'QarvAdsGoogle'
  | 'Quiz'
  | 'Recommendation'
  | 'RecommendationsCarousel'
  | 'SellerHeader'
  | 'SortSelectionCell'
  | 'StoreInStoreInfo'
  | 'Stories'
  | 'Top10Products'
  | 'TopDepartments'
  | 'TopFavorites'
  | 'TvShow'
  | 'VideoCarouselItem'
  | 'VideoProductCard'
  | 'VideoShowcase'
  | 'Wizard'
  | 'Wow'
  | 'ZembaBannerTimer'
  | 'ZembaCarousel'
  | 'ZembaCR'
  | 'ZembaGoogleTrending'
  | 'ZembaGrid'
  | 'ZembaImage'
  | 'ZembaMediaBanner'
  | 'ZembaNavigationTabs'
  | 'ZembaProgrammingGuide'
  | 'ZembaQarvAdsMediaDisplay'
  | 'ZembaRichText'
  | 'ZembaSelectShowcase'
  | 'ZembaTabShowcase'
  | 'ZembaText'
  | 'ZembaTitle'
  | 'ZembaVideoBuyTogetherContainer'
  | 'ZembaVitrine'
  | 'ZembaVitrineCarouselContainer'
  | 'ZembaVitrineGrid'
  | 'ZembaVitrinePickupStore'
  | 'ZipcodeSearch'

/** How each block is reached; its code runs when a page first shows one. */
export type BlockLoaders = Partial<Record<BlockName, () => Plugin>>
let loaders: BlockLoaders = {}

/** Start-up says which blocks there are. */
export function setBlocks(blocks: BlockLoaders) {
  loaders = blocks
}

/** A block by its name; none where it doesn't exist. */
const findBlock = (name: BlockName) => loaders[name]?.()

/** Draws a block by its name; null where it doesn't exist. */
export function drawBlock(name: BlockName, inputs: object) {
  const Block = findBlock(name)
  return Block ? createElement(Block, inputs) : null
}

/** The blocks by name, for those who can't import them: `ContentKit.ZembaGrid`. A missing one draws nothing. */
export const ContentKit = new Proxy({} as Readonly<Record<BlockName, Plugin>>, {
  get: (_kit, name) => findBlock(name as BlockName) ?? EmptyView,
})
