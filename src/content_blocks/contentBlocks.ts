/*
 * Maps the name of a published block to a function that hands back its React component. The
 * imports above are static, so calling an entry loads nothing: it returns a component that came in
 * with this module. The functions still matter, because each reads its import when it is called
 * and not while the map is built. Two modules that import each other in a circle can therefore
 * both finish loading before a component is looked up. The map holds no state, and it neither
 * draws a block nor passes props to one; that is left to whoever calls the entry.
 */
import type { BlockLoaders } from '../content_engine'
import { FurnitureSelect } from './furniture/FurnitureSelect'
import { SortSelectionCell } from './products/SortSelectionCell'
import { ZipcodeSearch } from './zipcode/ZipcodeSearch'
import { CrossExplorer } from './explorer/CrossExplorer'
import { AccountLists } from './home/account_links/AccountLists'
import { Cart } from './home/cart/Cart'
import { TopDepartments } from './home/departments/TopDepartments'
import { LastOrder } from './home/last_order/LastOrder'
import { KnowYou } from './home/login/KnowYou'
import { LoginCard } from './home/login/LoginCard'
import { HomeRecommendation } from './home/HomeRecommendation'
import { TopFavorites } from './home/TopFavorites'
import { ExpandableCard } from './layout/ExpandableCard'
import { ExpandableCardContainer } from './layout/ExpandableCardContainer'
import { Grid } from './layout/Grid'
import { ZembaGrid } from './layout/grid/ZembaGrid'
import { ZembaNavigationTabs } from './layout/navigation_tabs/ZembaNavigationTabs'
import { ZembaSelectShowcase } from './layout/select_showcase/ZembaSelectShowcase'
import { LocalSellers } from './local_sellers/LocalSellers'
import { Banner } from './media/banner/Banner'
import { BannerWithCarousel } from './media/BannerWithCarousel'
import { Carousel } from './media/Carousel'
import { Gallery } from './media/gallery/Gallery'
import { ImageCard } from './media/image_card/ImageCard'
import { PersonalBanner } from './media/PersonalBanner'
import { ImageShare } from './media/ImageShare'
import { ZembaBannerTimer } from './media/ZembaBannerTimer'
import { ZembaImage } from './media/ZembaImage'
import { ZembaMediaBanner } from './media/ZembaMediaBanner'
import { ZembaQarvAdsMediaDisplay } from './media/ZembaQarvAdsMediaDisplay'
import { QarvAdsGoogle } from './media/shell_ad/QarvAdsGoogle'
import { Offers } from './offers/Offers'
import { PiloOffers } from './offers/PiloOffers'
import { Wow } from './offers/Wow'
import { ZembaCR } from './opt_in/ZembaCR'
import { DiscountFlag } from './parts/DiscountFlag'
import { PollContainer } from './polls/PollContainer'
import { PollWrapper } from './polls/PollWrapper'
import { ProductCell } from './products/brand_cell/ProductCell'
import { HotOffersCarousel } from './products/carousels/HotOffersCarousel'
import { ProductsCarousel } from './products/carousels/ProductsCarousel'
import { RecommendationsCarousel } from './products/carousels/RecommendationsCarousel'
import { DailyOfferList } from './products/DailyOfferList'
import { FilterButton } from './products/FilterButton'
import { ProductsGrid } from './products/grid/ProductsGrid'
import { LastViewed } from './products/last_viewed/LastViewed'
import { ProductListCell } from './products/list_cell/ProductListCell'
import { Quiz } from './quiz/Quiz'
import { ZembaCarousel } from './showcases/carousel/ZembaCarousel'
import { Recommendation } from './recommended/Recommendation'
import { LiveCarousel } from './showcases/live/LiveCarousel'
import { ProductShowcase } from './showcases/ProductShowcase'
import { ZembaTabShowcase } from './showcases/tab_showcase/ZembaTabShowcase'
import { Top10Products } from './showcases/top_ten/Top10Products'
import { ZembaVitrine } from './showcases/vitrine/ZembaVitrine'
import { ZembaVitrineCarouselContainer } from './showcases/vitrine/ZembaVitrineCarouselContainer'
import { ZembaVitrineGrid } from './showcases/vitrine/ZembaVitrineGrid'
import { ZembaVitrinePickupStore } from './showcases/vitrine/ZembaVitrinePickupStore'
import { Stories } from './stories/Stories'
import { NetPromoterScoreWrapper } from './survey/NetPromoterScoreWrapper'
import { Countdown } from './text/Countdown'
import { IFrameUrl } from './text/IFrameUrl'
import { MessageBar } from './text/MessageBar'
import { SellerHeader } from './text/seller/SellerHeader'
import { StoreInStoreInfo } from './text/seller/StoreInStoreInfo'
import { ZembaRichText } from './text/ZembaRichText'
import { ZembaText } from './text/ZembaText'
import { ZembaTitle } from './text/ZembaTitle'
import { CircularTimer } from './timers/CircularTimer'
import { ProgressBarTimer } from './timers/ProgressBarTimer'
import { ZembaGoogleTrending } from './trending/ZembaGoogleTrending'
import { ZembaVideoBuyTogetherContainer } from './video/buy_together/ZembaVideoBuyTogetherContainer'
import { TvShow } from './video/cards/TvShow'
import { VideoCarouselItem } from './video/cards/VideoCarouselItem'
import { VideoProductCard } from './video/cards/VideoProductCard'
import { VideoShowcase } from './video/showcase/VideoShowcase'
import { BannerLiveProduct } from './video/tv/BannerLiveProduct'
import { ZembaProgrammingGuide } from './video/tv/ZembaProgrammingGuide'
import { Wizard } from './wizard/Wizard'

/** The blocks of published pages, by the names under which pages and other blocks reach them. */
export const contentBlocks: BlockLoaders = {
  // An entry returns the component itself, not a drawn element: contentBlocks.AccountLists() gives
  // AccountLists, which the caller then renders with its own props. Each call gives the same
  // function. Keep it so, because React takes a component created anew at each call for another
  // type, and would unmount the block and lose its state at each render.
  AccountLists: () => AccountLists,
  Banner: () => Banner,
  BannerLiveProduct: () => BannerLiveProduct,
  BannerWithCarousel: () => BannerWithCarousel,
  Carousel: () => Carousel,
  CircularTimer: () => CircularTimer,
  // The entries are found by key, so their order has no effect. Cart can stand after
  // CircularTimer, and an entry can be moved freely.
  Cart: () => Cart,
  Countdown: () => Countdown,
  CrossExplorer: () => CrossExplorer,
  DailyOfferList: () => DailyOfferList,
  DiscountFlag: () => DiscountFlag,
  ExpandableCard: () => ExpandableCard,
  // A key matches as a whole and by case. ExpandableCard and ExpandableCardContainer are two
  // separate entries, and neither stands in for the other when a name is cut short or spelled
  // differently.
  ExpandableCardContainer: () => ExpandableCardContainer,
  FilterButton: () => FilterButton,
  FurnitureSelect: () => FurnitureSelect,
  Gallery: () => Gallery,
  Grid: () => Grid,
  HomeRecommendation: () => HomeRecommendation,
  HotOffersCarousel: () => HotOffersCarousel,
  IFrameUrl: () => IFrameUrl,
  ImageCard: () => ImageCard,
  KnowYou: () => KnowYou,
  LastOrder: () => LastOrder,
  LastViewed: () => LastViewed,
  LiveCarousel: () => LiveCarousel,
  LocalSellers: () => LocalSellers,
  // This is the one key that differs from its component: the name Login leads to LoginCard.
  // Turning it into the short form or renaming it after the component would leave a page that says
  // Login without its block.
  Login: () => LoginCard,
  ImageShare: () => ImageShare,
  MessageBar: () => MessageBar,
  NetPromoterScoreWrapper: () => NetPromoterScoreWrapper,
  Offers: () => Offers,
  PersonalBanner: () => PersonalBanner,
  PiloOffers: () => PiloOffers,
  PollContainer: () => PollContainer,
  PollWrapper: () => PollWrapper,
  ProductCell: () => ProductCell,
  ProductListCell: () => ProductListCell,
  ProductsCarousel: () => ProductsCarousel,
  ProductsGrid: () => ProductsGrid,
  ProductShowcase: () => ProductShowcase,
  Recommendation: () => Recommendation,
  // The folder of a component plays no part in its name. This one comes from media/shell_ad, yet
  // it is reached as plain QarvAdsGoogle, so a component can move to another folder with a change
  // to its import alone.
  QarvAdsGoogle: () => QarvAdsGoogle,
  Quiz: () => Quiz,
  RecommendationsCarousel: () => RecommendationsCarousel,
  ProgressBarTimer: () => ProgressBarTimer,
  SellerHeader: () => SellerHeader,
  SortSelectionCell: () => SortSelectionCell,
  StoreInStoreInfo: () => StoreInStoreInfo,
  Stories: () => Stories,
  Top10Products: () => Top10Products,
  TopDepartments: () => TopDepartments,
  TopFavorites: () => TopFavorites,
  TvShow: () => TvShow,
  VideoCarouselItem: () => VideoCarouselItem,
  VideoProductCard: () => VideoProductCard,
  VideoShowcase: () => VideoShowcase,
  Wow: () => Wow,
  Wizard: () => Wizard,
  // The key is a contract with content that lives outside the code. When a component is renamed,
  // change the import and the right-hand side, but keep the key, as the compiler can't see the
  // pages that use the old name.
  ZembaBannerTimer: () => ZembaBannerTimer,
  ZembaCarousel: () => ZembaCarousel,
  ZembaGoogleTrending: () => ZembaGoogleTrending,
  ZembaCR: () => ZembaCR,
  ZembaGrid: () => ZembaGrid,
  ZembaImage: () => ZembaImage,
  ZembaMediaBanner: () => ZembaMediaBanner,
  ZembaNavigationTabs: () => ZembaNavigationTabs,
  ZembaProgrammingGuide: () => ZembaProgrammingGuide,
  ZembaQarvAdsMediaDisplay: () => ZembaQarvAdsMediaDisplay,
  ZembaRichText: () => ZembaRichText,
  ZembaSelectShowcase: () => ZembaSelectShowcase,
  ZembaTabShowcase: () => ZembaTabShowcase,
  ZembaText: () => ZembaText,
  ZembaTitle: () => ZembaTitle,
  ZembaVideoBuyTogetherContainer: () => ZembaVideoBuyTogetherContainer,
  ZembaVitrine: () => ZembaVitrine,
  ZembaVitrineCarouselContainer: () => ZembaVitrineCarouselContainer,
  ZembaVitrineGrid: () => ZembaVitrineGrid,
  ZembaVitrinePickupStore: () => ZembaVitrinePickupStore,
  // A new block needs two changes, its import and its entry. The import alone doesn't make it
  // reachable, since a name that has no entry finds no loader here.
  ZipcodeSearch: () => ZipcodeSearch,
}
