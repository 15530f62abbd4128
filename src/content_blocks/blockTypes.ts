/*
 * Maps the name of each published block type to a function that returns its description. That
 * description is either a ready one, imported from a `published` module, or a component wrapped by
 * `plainType`. Because the entries are functions, an import is read only when its type is asked
 * for, not while the table is built, so modules that import each other in a circle can finish
 * loading first. The keys are the names that content uses, so their spelling must stay as
 * published, even where it differs from the names in the code.
 */
import { plainType, type PublishedTypes } from '../content_engine'
import { LoginCard } from './home/login/LoginCard'
import { coupon } from './coupon/published'
import { accountLists, explorer, topDepartments } from './home/published'
import { ExpandableCardContainer } from './layout/ExpandableCardContainer'
import { ZembaGrid } from './layout/grid/ZembaGrid'
import { navigation } from './layout/navigation/published'
import { navigationTabs, olderTabs, tabsCover, tabsList } from './layout/navigation_tabs/published'
import { section } from './layout/section/published'
import { selectShowcase } from './layout/select_showcase/published'
import { LocalSellers } from './local_sellers/LocalSellers'
import { banner, image } from './media/banner/published'
import { Carousel } from './media/Carousel'
import { slideshow } from './media/gallery/published'
import { ImageCard } from './media/image_card/ImageCard'
import { PersonalBanner } from './media/PersonalBanner'
import { ImageShare } from './media/ImageShare'
import { mediaBanner } from './media/published'
import { ZembaBannerTimer } from './media/ZembaBannerTimer'
import { ZembaQarvAdsMediaDisplay } from './media/ZembaQarvAdsMediaDisplay'
import { QarvAdsGoogle } from './media/shell_ad/QarvAdsGoogle'
import { optIn } from './opt_in/published'
import { PollContainer } from './polls/PollContainer'
import { PollWrapper } from './polls/PollWrapper'
import { onProductPage } from './product_page/onProductPage'
import { column, markup, olderGrid, olderImage, service } from './product_page/published'
import { PublicationGrid } from './product_page/PublicationGrid'
import { PublicationTitle } from './product_page/PublicationTexts'
import { hotOffers, recommendations } from './products/carousels/published'
import { ProductsGrid } from './products/grid/ProductsGrid'
import { ZembaRichRelevance } from './recommended/ZembaRichRelevance'
import { Quiz } from './quiz/Quiz'
import { carousel, product, show, video } from './showcases/carousel/published'
import { LiveCarousel } from './showcases/live/LiveCarousel'
import { ProductShowcase } from './showcases/ProductShowcase'
import { SkinStep } from './showcases/skin_care/SkinStep'
import { tabShowcase } from './showcases/tab_showcase/published'
import { Top10Products } from './showcases/top_ten/Top10Products'
import { ZembaVitrine } from './showcases/vitrine/ZembaVitrine'
import { Stories } from './stories/Stories'
import { brandInfo, question, richText, webPage } from './text/published'
import { ZembaText } from './text/ZembaText'
import { ZembaTitle } from './text/ZembaTitle'
import { CircularTimer } from './timers/CircularTimer'
import { ProgressBarTimer } from './timers/ProgressBarTimer'
import { ZembaGoogleTrending } from './trending/ZembaGoogleTrending'
import { buyTogether } from './video/buy_together/published'
import { VideoShowcase } from './video/showcase/VideoShowcase'
import { liveProduct, programmingGuide } from './video/tv/published'
import { Wizard } from './wizard/Wizard'

/** The published types that these blocks draw. One that looks the same everywhere needs no description of its own. */
export const blockTypes: PublishedTypes = {
  'account-config-wrapper': () => accountLists,
  'app-poll': () => plainType(PollContainer),
  'app-poll-wrapper': () => plainType(PollWrapper),
  'banner-personal': () => plainType(PersonalBanner),
  'category-richrelevance': () => recommendations,
  'circular-timer': () => plainType(CircularTimer),
  // The product page's module supplies this description and those of `grid`, `html`, `imagem` and
  // `vip`, so a change there reaches all of these types.
  col: () => column,
  'cross-cupom': () => coupon,
  'cross-explore': () => explorer,
  'google-trending': () => plainType(ZembaGoogleTrending),
  // Not the same as `zemba-grid`, which draws `ZembaGrid`, nor as `zemba-product-grid`, which
  // draws `ProductsGrid`.
  grid: () => olderGrid,
  'home-richrelevance': () => recommendations,
  // Shares `markup` with `zemba-html`: a change to that description affects both names. The two
  // names that end in `richrelevance` share `recommendations` in the same way.
  html: () => markup,
  iframeurl: () => webPage,
  'image-card': () => plainType(ImageCard),
  // Kept apart from `zemba-image`, which has a description of its own from the banner's module.
  imagem: () => olderImage,
  'image-share': () => plainType(ImageShare),
  'live-carousel': () => plainType(LiveCarousel),
  'local-sellers': () => plainType(LocalSellers),
  'product-showcase': () => plainType(ProductShowcase),
  // `plainType` runs when the entry is called, so each call wraps the component anew, while an
  // entry such as `col` hands back the same object every time.
  skinstep: () => plainType(SkinStep),
  'progress-bar-timer': () => plainType(ProgressBarTimer),
  'qarvads-google': () => plainType(QarvAdsGoogle),
  quiz: () => plainType(Quiz),
  stories: () => plainType(Stories),
  'tabs-versao-1': () => olderTabs,
  'top-10-products': () => plainType(Top10Products),
  'top-departamentos': () => topDepartments,
  // `show` comes from the module that also describes `zemba-carousel`, `zemba-product` and
  // `zemba-carousel-video-item`, not from the one for `zemba-programming-guide`.
  tvshow: () => show,
  vip: () => service,
  // Several names below lead to one component: `zemba-showcase`, `zemba-video` and
  // `zemba-video-showcase` all draw `VideoShowcase`, and `zemba-timer` draws the same
  // `CircularTimer` as `circular-timer`. A change to such a component has to suit each of its
  // names. `zemba-grid` and `zemba-title` also pass `plainType` a second argument, whose `product`
  // entry names another component through `onProductPage`; that component too is given as a
  // function, so it isn't read while the argument is built.
  wizard: () => plainType(Wizard),
  'zemba-banner': () => banner,
  'zemba-banner-live-product': () => liveProduct,
  'zemba-banner-timer': () => plainType(ZembaBannerTimer),
  'zemba-brand-info': () => brandInfo,
  'zemba-carousel': () => carousel,
  'zemba-carousel-video-item': () => video,
  'zemba-collapse': () => plainType(ExpandableCardContainer),
  'zemba-content': () => section,
  'zemba-cr': () => optIn,
  'zemba-faq': () => question,
  'zemba-grid': () => plainType(ZembaGrid, { product: onProductPage(() => PublicationGrid) }),
  'zemba-hot-offer': () => hotOffers,
  'zemba-html': () => markup,
  'zemba-image': () => image,
  'zemba-image-carousel': () => plainType(Carousel),
  'zemba-login': () => plainType(LoginCard),
  'zemba-media-banner': () => mediaBanner,
  'zemba-navigation': () => navigation,
  'zemba-navigation-tabs': () => navigationTabs,
  'zemba-navigation-tabs-cover': () => tabsCover,
  'zemba-navigation-tabs-list': () => tabsList,
  'zemba-product': () => product,
  'zemba-product-grid': () => plainType(ProductsGrid),
  'zemba-programming-guide': () => programmingGuide,
  'zemba-qarvads-media-display': () => plainType(ZembaQarvAdsMediaDisplay),
  'zemba-rich-relevance': () => plainType(ZembaRichRelevance),
  'zemba-rich-text': () => richText,
  'zemba-select-showcase': () => selectShowcase,
  'zemba-showcase': () => plainType(VideoShowcase),
  'zemba-slideshow': () => slideshow,
  'zemba-tab-showcase': () => tabShowcase,
  'zemba-text': () => plainType(ZembaText),
  'zemba-timer': () => plainType(CircularTimer),
  'zemba-title': () => plainType(ZembaTitle, { product: onProductPage(() => PublicationTitle) }),
  'zemba-video': () => plainType(VideoShowcase),
  'zemba-video-buy-together': () => buyTogether,
  'zemba-video-showcase': () => plainType(VideoShowcase),
  'zemba-vitrine': () => plainType(ZembaVitrine),
}
