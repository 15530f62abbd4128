import type { BrandKey } from '../../core/brand'

/** Where the basket's back ends are. */
type BasketApi = Partial<Record<BasketBackEnd, string>> & { vorla?: { freightVisualization?: string } }
export type BasketBackEnd =
  | 'quelvo'
  | 'cart'
  | 'savedProduct'
  | 'tessik'
  | 'customer'
  | 'paymentBFF'
  | 'storeApiUrl'
  | 'summaryUrl'
  | 'prime'
  | 'cep'

export type QuelvoQuery =
  | 'SUMMARY_FROM_CART'
  | 'GET_FREIGHT_FROM_CART_AND_ZIPCODE'
  | 'GET_FREIGHT_WITH_PROMOTION'
  | 'STORES_BY_ZIPCODE'

/** The built-in settings of a brand. */
export type BrandConstants = {
  brand: BrandKey
  brandName: string
  brandCard: string
  api: BasketApi
  quelvoQueriesRevisions: Record<QuelvoQuery, number>
  thankYouDeepLink: string
  termsDeepLink: string
  storePageDeepLink: string
  storeListPageDeepLink?: string
  defaultStorePageDeepLink?: string
  ovraPlusSubscriptionPage?: string
  /** Milliseconds. */
  timeoutToEnableBuyButton: number
  maxAddressesInCarousel: number
  maxQueryRetries: number
  thanksPage: { orderId: string; cartIdentityId: string; checkoutIdentityId: string }
}

export type Switch =
  | 'enableAddNewAddressButton'
  | 'enableAddressSelection'
  | 'enableBFF'
  | 'enableBypassCartContext'
  | 'enableCoupon'
  | 'enableCouponPromotion'
  | 'enableFreightDiscount'
  | 'enableGiftProduct'
  | 'enableKelmPrimeFreight'
  | 'enableMinimumCart'
  | 'enableNewFreightMessage'
  | 'enableNewTextFreightMessage'
  | 'enableOvraPlus'
  | 'enableOvraPrimeModal'
  | 'enablePayment'
  | 'enablePersistentFreight'
  | 'enablePickUpInStoreBanner'
  | 'enablePresale'
  | 'enableProductDiff'
  | 'enableProgressiveDiscount'
  | 'enableSamedayHourMessage'
  | 'enableShipFromStore'
  | 'enableShipFromStoreToday'
  | 'enableSoldAndDeliveredBy'
  | 'enableStoreDeepLink'
  | 'enableUserLocation'
  | 'enableWalletButton'
  | 'isThanksPage'
export type Switches = Partial<Record<Switch, boolean>>

/** Settings that only the shell provides. */
type ShellSettings = {
  allowed_customers?: string
  screen_id?: string
  temporaryWishlistId?: string
  valetId?: string
  appVersion?: string
  queryParams?: Record<string, string>
}

/** The basket's addresses, links, numbers and switches. An unknown brand has nothing but the shell's settings. */
export type BasketConfig = Partial<BrandConstants> &
  Switches &
  ShellSettings & {
    env?: string
    /** The delivery option that the basket's link names, for the first session. */
    linkedDelivery?: { current: () => string; end: () => void }
  }
