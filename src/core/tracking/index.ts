export {
  logEvent,
  trackADBCouponAction,
  trackADBKelmOffers,
  trackADBMobileFavoriteAction,
  trackAdbMobileScreen,
  trackAdbState,
  trackFBSitePage,
} from './analyticsBridge'
export {
  logAnalyticsActionEvent,
  logAnalyticsSelectEvent,
  logAnalyticsStateEvent,
  logTinderEvent,
} from './areaEvents'
export { trackAppsFlyerEventOnSearch, trackAppsFlyerEventViewProductList } from './attribution'
export {
  logAnalyticsEventOnActivateCoupon,
  logAnalyticsEventOnCloseFirstLaunchCouponModal,
  logAnalyticsEventOnCopyFirstLaunchCoupon,
  logModalFirstLaunchCouponView,
} from './couponEvents'
export {
  trackGAEvent,
  trackGAImpressions,
  trackGAImpressionsPaginationEvent,
  trackGASearchImpressions,
} from './impressions'
export {
  adobeProductParam,
  formatStringToActionEvent,
  getPfmParamsDailyOffer,
  pfmParams,
} from './linkParameters'
export { logPageLoad, setupHotsiteData, setupSearchData, trackOnFacebook } from './pageLoad'
export { brandPrefix, getPageName, getPageNameToGA, screenPlatform } from './pageNames'
export {
  logAnalyticsEventOnHomeLoad,
  logAnalyticsEventOnPageLoad,
  logAnalyticsEventOnPressHotsite,
  logAnalyticsEventOnPressMenuItem,
  logMenuScreen,
  setupDailyOffer,
  setupHomeData,
  setupSearchSuggestionsData,
} from './screenEvents'
export { getGACustomSearch } from './searchDimensions'
export { tracked } from './tracked'
