/*
 * Assembles the configuration document that screenProperties hands to a screen, from a brand and
 * the root address of the back ends. Plain clients come from a table and pass through one helper;
 * those that need extras, a different key or no key are written out. The brand decides the daily
 * offer's page, the inbox address and one client's key. Pictures and logos don't sit below the
 * root: new URL with a path that starts with a slash keeps just the origin, so a root ending in
 * /worlds/links loses that part. The root must be an absolute address, or new URL throws.
 */
import type { BackEndName } from '../../backends/backEnds'
import type { BrandKey } from '../../src/core/brand'
import type { ConfigDocument } from '../../src/core/config'
import { contentSlots } from './contentSlots'

/** The back end of each client of the app. Clients with more settings are in the document below. */
const clients: Record<string, BackEndName> = {
  bffApiClient: 'offers',
  bramlinApiClient: 'vehicles',
  brennocApiClient: 'wishlist',
  cepApiClient: 'postal-codes',
  cepLookupApiClient: 'postal-codes',
  feedVendorApiClient: 'feed-vendor',
  fennuGatewayApiClient: 'grocery-gateway',
  fennuSiteApiClient: 'grocery-site',
  customerApiClient: 'customers',
  customerPrimeApiClient: 'subscription',
  freightApiClient: 'freight',
  googleApiClient: 'videos',
  mapsApiClient: 'postal-codes',
  qarvAdsApiClient: 'ads',
  quarnelApiClient: 'composition',
  quelvoApiClient: 'vehicles',
  quessalApiClient: 'search',
  rankingApiClient: 'ranking',
  storeApiClient: 'stores',
  tessikApiClient: 'publications',
  userHistoryApiClient: 'history',
  userSegmentApiClient: 'segments',
  velkorApiClient: 'slugs',
  vorlaApiClient: 'events',
}

/**
 * Gives the endpoint and key that most clients share; 'cart' becomes the root followed by /cart.
 * Each call returns a new object, so an entry can spread it and add fields such as extras without
 * touching another client. The order matters where a field is replaced: bffApiClientV3 spreads
 * this first and then sets its own apiKey, made from the brand. With the spread last, the shared
 * key would win, and that back end would no longer find the brand in it.
 */
const client = (name: BackEndName, backEnds: string) => ({
  endpoint: `${backEnds}/${name}`,
  apiKey: 'cHJldmlldzpwcmV2aWV3',
})

/** The app's remote configuration, with the back ends at the given address. */
export const remoteConfigs = (brand: BrandKey, backEnds: string): ConfigDocument => ({
  features: {
    home: {
      updateIntervalMin: 30,
      extras: {
        homeCriticalPositions: contentSlots.slice(0, 9).map((slot) => slot.toLowerCase()),
        showUsedStamp: true,
      },
    },
    hardCoverTag: { enabled: true },
    pickOrShipStamp: { enabled: true },
    superCashbackStamp: { enabled: true },
    hotsite: { extras: {} },
    dailyOffer: {
      extras: {
        showNewDailyOffer: true,
        dailyOfferSitePage: brand === 'teka' ? 'oferta-wow' : 'oferta-do-dia',
      },
    },
    emojiSearch: { enabled: true },
    kelm: { ...client('store-offers', backEnds), extras: {} },
    firstLaunchCoupon: { enabled: true, extras: {} },
    videoService: {
      extras: { pages: `${backEnds}/videos`, pictures: `${backEnds}/videos`, liveVideoId: 'aovivo-2026' },
    },
    shellNativeGoogleAdsBanner: { enabled: true },
    kelmStore: {
      extras: {
        section: { enabled: true, periodLimitInMinutes: 30 },
        storeTypeSelectionEnabled: true,
        operationTime: { enabled: true },
        rulesDeeplink: 'ovra://navigation/hotsite/pegue-ou-receba-hoje',
        logoServer: new URL('/pictures/logos/ovra', backEnds).href,
      },
    },
    npsInAppRating: { enabled: false, extras: { evaluateButtonEnabled: false } },
    npsPromoterStoreReview: { enabled: true },
    optInService: { endpoint: `${backEnds}/opt-in` },
    storeReviewAddress: { linkAddress: 'https://lojas.example/app' },
  },
  sharedFeatures: {
    ...Object.fromEntries(Object.entries(clients).map(([name, target]) => [name, client(target, backEnds)])),
    // This back end finds the brand in the key, and answers with links to that brand's app.
    bffApiClientV3: { ...client('places', backEnds), apiKey: btoa(`preview:${brand}`) },
    pictures: { endpoint: new URL('/pictures', backEnds).href },
    cartApiClient: {
      ...client('cart', backEnds),
      extras: { modalIvuPublication: `${backEnds}/cart/filler-v2` },
    },
    zuqApiClient: { endpoint: `${backEnds}/inbox/${brand}` },
    richRelevanceApiClient: { ...client('recommendations', backEnds), enabled: true, extras: {} },
    tessikService: {
      extras: {
        indexedPublicationKeys: contentSlots,
        homeSitePage: 'home',
        tvOfferSitepage: 'tv-offer',
        kelmOfferPublicationPath: 'kelm-offer/app',
        sendTessikLogToStreams: false,
      },
    },
    qarvAdsService: {
      extras: {
        homePlacement: 'home_app',
        homeProductLimit: 8,
        homeReferer: 'home',
        isAdsCategoryEnabled: true,
        categoryPlacement: 'category_app',
        categoryProductLimit: 2,
        isAdsSearchEnabled: true,
        searchPlacement: 'search_app',
        searchProductLimit: 2,
      },
    },
    richRelevanceService: {
      apiKey: 'preview',
      extras: { recommendationsHomePlacements: 'home_page.rr1|home_page.rr2|home_page.rr3' },
    },
  },
  appVersion: {},
})
