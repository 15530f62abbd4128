/**
 * Describes, in types alone, the native modules that the shell offers and the data that passes
 * through them. `ShellModules` maps a module's name to its operations; `callShell` and
 * `shellOffers` take their permitted names from it, and `callShell` its argument and result types
 * too. `shellService` builds its guarded services on the same map. None of this exists at run
 * time, so a signature that differs from the native side shows up only when the operation is
 * called. An operation listed here may still be absent from a given shell, in which case
 * `callShell` gives undefined.
 */
export type Credentials = { customerId?: string | null; token?: string | null }

/**
 * Unlike in `Credentials`, no field is optional or nullable here, so the type checker won't ask a
 * reader to handle one that the shell leaves out.
 */
export type UserInfo = {
  customerId: string
  name: string
  email: string
  nickname: string
  type: string
  document: string
  isPrime: boolean
  isConnectedWithFacebook: boolean
}

/** The shell's context values; back ends get them with each request. */
export type QarvContext = Partial<
  Record<
    | 'c_prime'
    | 'preferredFreightOptionId'
    | 'c_salesSolution'
    | 'c_qarvSid'
    | 'c_qarvUid'
    | 'c_qarvPid'
    | 'c_qarvOpn'
    | 'c_qarvEPar'
    | 'c_qarvChave'
    | 'c_qarvFranq'
    | 'c_qarvRegion',
    string
  >
>

/**
 * For payloads whose keys aren't checked; values read from one are unknown and have to be narrowed
 * first.
 */
type Data = Record<string, unknown>
/**
 * A result that arrives asynchronously. Through `callShell` the promise itself can be undefined,
 * so `.then` needs a guard, while `await` simply gives undefined.
 */
type Later<Value> = Promise<Value>

/** Where in the app the customer is asked to log in. */
export type LoginOrigin =
  'PRODUCT_PAGE' | 'FINANCE' | 'KELM_DEEP_LINK' | 'HOME' | 'LOGIN_DEEP_LINK' | 'CHECKOUT'
export type FeatureConfiguration = { extras?: Record<string, unknown> }
export type CartProduct = {
  productId?: string
  sku?: string
  seller?: string
  skipServiceSelling?: boolean
  openCartScreenAfterAdd?: boolean
  cartLineProps?: unknown
  salesPrice?: number
  condition?: string
  /**
   * Lets further fields through to the cart. The price is that a misspelt optional field compiles
   * too: `{ selller: 'x' }` is accepted as an extra field.
   */
  [more: string]: unknown
}

/** The native modules of the shell, with what each operation takes and gives. */
export type ShellModules = {
  /**
   * Each key is the very string that `shellModule` looks up, so renaming one changes which native
   * module is asked for.
   */
  ShellEventManager: {
    setBundleInfo: (info: { bundleVersion: string }) => void
    setExternalParameters: (params: Data, flag: boolean) => void
    getBazaarvoiceFingerprint: () => Later<string>
    getToken: (force: boolean) => Later<string>
    getUser: () => Later<UserInfo>
    getCustomerId: () => Later<string>
    getUserId: () => Later<string>
    getSessionId: () => Later<string>
    getCredentials: () => Later<Credentials>
    getQarvContext: () => Later<QarvContext>
    /**
     * Null is an answer from the shell, whereas undefined from `callShell` means that the
     * operation is missing; callers may meet both.
     */
    getAdobeSegments: () => Later<string | null>
    getUniqueDeviceIdentifier: () => Later<string>
    refreshNotificationBadge: () => void
    openInAppRating: () => void
    setUserSegments: (segments: unknown) => void
    getCustomRegion: () => Later<string | null>
    trackSearchImpression: (page: string, search: Data, listKind: string, custom: Data) => void
    trackEvent: (kind: string, category: string, payload: unknown, screen?: string, extra?: unknown) => void
    trackImpression: (list: unknown, items: unknown, listName: string) => void
    trackGAEvent: (kind: string, category: string, label: string, screen: string, params?: Data) => void
    setCartBadgeCount: (count: number) => void
    getUTMParams: () => Later<Record<string, string>>
    setStoreUserLocation: (location: Data) => void
    getStoreUserLocation: () => Later<Data | null>
    openDeliveryTracking: (url: string) => void
    sendNotification: (event: string, payload?: unknown) => void
    /**
     * `Navigation` has an operation of the same name. They are looked up separately, so
     * `shellOffers` has to ask about the module that is then called.
     */
    closeShellContainer: () => void
  }
  ShellAnalytics: {
    logEvent: (name: string, params?: unknown) => void
    trackState: (state: string, data?: unknown) => void
    trackAction: (action: string, data?: unknown) => void
    trackAdbMobileScreen: (name: string, kind: string) => void
    trackADBMobileFavoriteAction: (data: unknown) => void
    trackADBCouponAction: (data: unknown) => void
    trackADBKelmOffers: (data: unknown) => void
    logEventOnFacebook: (name: string, params?: unknown) => void
    logEventWithValueOnFacebook: (name: string, value: number, params?: unknown) => void
    logPurchaseOnFacebook: (value: number, params?: unknown) => void
    logEventOnFirebase: (name: string, params?: unknown) => void
  }
  ShellCrash: {
    trace: (message: string) => void
    logException: (exception: string) => void
  }
  Navigation: {
    closeShellContainer: () => void
    /**
     * The promise can resolve with `logged` false, so its resolving alone doesn't mean that the
     * customer has logged in.
     */
    requestLogin: (origin: LoginOrigin) => Later<{ logged: boolean }>
    requestAddressCreation: () => Later<{ addressId: string; zipCode: string }>
    isFirstLaunch: () => Later<boolean>
  }
  CartManager: {
    getCartId: () => Later<string | null>
    addProductToCart: (product: CartProduct) => void
    productRemoved: (sku: string, productId: string) => void
    proceedToCheckout: (options: { webviewCookies: unknown }) => void
    notifyProductRemoved: (product: { sku?: string; storeId?: string }) => void
  }
  /**
   * `NativeBridge.EventManager` isn't this module behind a `shellService` guard: it comes from the
   * EventManager file, which also handles listeners.
   */
  EventManager: {
    sendEvent: (event: string, payload?: unknown) => void
    temporaryListMigrationSuccess: () => void
    trackFlowsenseEvent: (name: string, data?: unknown) => void
  }
  /**
   * Reached through `NativeBridge.Analytics`, where a missing operation is skipped silently.
   * `ShellAnalytics` is a separate module, and the analytics bridge logs a warning when an
   * operation is missing there.
   */
  Analytics: {
    logEvent: (name: string, params?: unknown) => void
    trackADBAction: (action: string, data?: unknown) => void
    trackADBState: (state: string, data?: unknown) => void
    trackAppsFlyerEvent: (event: string, data?: unknown) => void
    trackADBKelmOffers: (data: unknown) => void
    trackADBCouponAction: (data: { OFFER: unknown; POSITION: unknown }) => void
  }
  AppConfig: {
    getConfigByName: (name: string) => Later<FeatureConfiguration | null>
  }
  /** Offered by the shell; no screen logs through it. */
  Log: Record<string, never>
}
