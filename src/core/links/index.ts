export { leaveBreadcrumb } from './breadcrumb'
export { contextParameters, getContextQueryParams } from './contextQuery'
export { extraParams, type ExtraParams } from './extraParams'
export { offerParameters } from './offerParameters'
export { openDeeplink, openStoreReviewLink } from './openDeeplink'
export { openNavigationDeeplink, urlIsRestricted, type LinkSettings } from './openNavigationDeeplink'
export { openers } from './openers'
export { openOnce, type Opener, type Target } from './openOnce'
export { firstFilled, orOutside, orProduct, productOfLink, soldBy, targetOf } from './targetOf'
export { getProductIdFromLink, isProductPageLink, openProductPage } from './productLinks'
export {
  addQueryParam,
  addQueryParams,
  addQueryParamsArray,
  decodeURI_safe,
  getQueryParams,
  getQueryParamValue,
  isSearchURL,
  isURL,
  parseURL,
  removeDuplicatedParams,
  SEARCH_PARAM,
} from './urls'
export { useOpener, type Open } from './useOpener'
export { getYoutubeAndroidApiKey } from './videoKeys'
export {
  cleanVideoId,
  getVideoParams,
  getVideoStill,
  getYoutubeUrl,
  videoServer,
  type StillQuality,
  type VideoParams,
} from './videos'
export { addParametersToRemoveHeaderAndFooter, containsBrandDomain, extractHotsiteURL } from './webStore'
