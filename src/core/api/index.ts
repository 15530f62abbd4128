export { CartApiClient, CartService, type Cart, type CartLine } from './cart'
export { CustomerApiClient, CustomerService, type CustomerAddress } from './customers'
export { VorlaApiClient, VorlaService } from './events'
export { FreightApiClient, FreightService } from './freight'
export { UserHistoryApiClient, UserHistoryService } from './history'
export { backEnd } from './http/backEnd'
export { HttpClient, type RequestSettings } from './http/HttpClient'
export { HttpClientFactory } from './http/HttpClientFactory'
export { InboxService, ZUQApiClient, type InboxMessage } from './inbox'
export { SearchService } from './emojiSearch'
export { FirstLaunchService } from './firstLaunch'
export { TessikApiClient, TessikService } from './publications'
export type { LastDelivery, LastOrder, LastOrderLine } from './lastOrder'
export type { MenuSection } from './menuItems'
export {
  inSlots,
  publishedIn,
  type AskedPublications,
  type ComponentData,
  type PagePublications,
  type Publication,
} from './publishedContent'
export { RankingService } from './ranking'
export { QuessalApiClient, QuessalService } from './search'
export { VelkorApiClient, VelkorService, type SlugResult } from './slugs'
export { KELMService } from './storeTutorial'
export { GoogleApiClient, GoogleService } from './videos'
export { BFFApiClient, BFFService } from './offers'
export {
  productCellReaders,
  readProductCell,
  readStock,
  type AdsInfo,
  type ProductCellRecord,
} from './productCell'
export { QarvAdsApiClient, QarvAdsService, type MediaDisplay } from './ads'
export { QuarnelApiClient, QuarnelService, type ComposedPage, type TvProduct } from './composition'
export { RichRelevanceApiClient, RichRelevanceService, type Recommendations } from './recommendations'
export { BrennocService } from './wishlist'
export { submitCr, type OptIn } from './submitCr'
export { BrennocApiClient } from './wishlistClient'
export { BFFApiClientV3, BFFServiceV3, type DirectoryEntry, type NearbyStore } from './places'
export { CepService, type CepAddress } from './postalCodes'
export { noProduct, noStore, type StoreError } from './storeResults'
export { StoreService } from './stores'
export { UserSegmentService } from './segments'
export { CustomerPrimeService } from './subscription'
export type { PrimeInfo } from './subscriptionRecord'
