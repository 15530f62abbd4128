export { ProductPage } from './app/ProductPage'
export {
  addNativeListener,
  closeShellContainer,
  getCredentials,
  getFingerprint,
  getPID,
  getUser,
  nativeAddToCart,
  nativeDispatch,
  nativeTrackAction,
  nativeTrackState,
} from './core/bridge/nativeBridge'
export { productConfigurationOf, type ProductConfiguration } from './core/config/productConfiguration'
export { withShellSettings, type ShellSettings } from './core/config/shellSettings'
export { getFormatedCookieCep, maskCep, removeCepMask } from './core/freight/cep'
export {
  filterFreightForPrimeUser,
  formatOptions,
  freightOptionsByType,
  getCheapestFreight,
  getFastestFreight,
  hasPrimeOptions,
  isCrossDelivery,
  isDeliveredInThreeHours,
  isPresale,
  isPrimeOption,
  type FreightEntry,
  type FreightQuote,
  type ProductFreightOption,
} from './core/freight/deliveryOptions'
export {
  formatDateRange,
  formatDeadline,
  formatName,
  formatPrice,
  formatTotalPrice,
  getDeadlineLabel,
  getTimeToDeliveryMessageDesktop,
  getTimeToDeliveryMessageMobile,
  getTimeToDeliveryMessageRange,
  getTimeToDeliveryMessageType,
} from './core/freight/deliveryWords'
export {
  getExtraProduct,
  getFreightProducts,
  mountCartFreightId,
  mountFreightId,
  productsFromOffer,
  productsFromRecommendation,
  type FreightProductLine,
} from './core/freight/freightLines'
export { getMessage, MESSAGE } from './core/freight/freightMessages'
export { getFreightUrl, isFreightEnabled, parseCartLine, parseProduct } from './core/freight/freightRequest'
export { getSfsFreightOption, getShipFromStoreFreight, isShipFromStore } from './core/freight/shipFromStore'
export { FetchError } from './core/http/exchange'
export {
  deleteRequest,
  fetchHTML,
  fetchJSON,
  fetchJSONAlwaysResolved,
  fetchMetrics,
  postFile,
  postJSON,
} from './core/http/requests'
export {
  getBasketUrl,
  getCartCookieName,
  getCartFillerURL,
  getCartUrl,
  getDeleteCartLineUrl,
  getQueryParameters,
  getUpdateCartLineUrl,
  isB2B,
} from './core/links/cartAddresses'
export {
  getCartLineError,
  getCartLineWarning,
  getCartTotalWithFreight,
  getFreightBusinessDays,
  getFreightPrice,
} from './core/links/cartTexts'
export {
  deepLinkToHome,
  deepLinkToMyOrders,
  deepLinkToProduct,
  deepLinkToTesteBatom,
  openFirstChapter,
} from './core/links/deepLinks'
export { getUserLocation, isIphoneX, isIPhoneXrSize, isIPhoneXSize, isPad } from './core/links/device'
export { getGiftTags, isGift, isGiftEnabled } from './core/links/gifts'
export { checkVelkor, formatVelkorData, validateMoreOffersParams } from './core/links/missingProduct'
export { bindAll, isEmpty } from './core/links/records'
export { getComponentAspectRatio, getRouteId } from './core/links/screens'
export {
  addOptionNone,
  fillProductService,
  formatProductService,
  moveUp,
  newServicePageEnabled,
  newServicePageTestAbEnabled,
  sortProductServices,
  sortServices,
  type ServiceGroup,
} from './core/links/services'
export {
  formatPFM,
  formatSegments,
  getQarvContext,
  navigateOnLogin,
  setAppContextParams,
  type ProductQarvContext,
} from './core/links/visit'
export {
  formatCep,
  getCepApiUrl,
  getMoreOffersUrl,
  getSellerStoreUrl,
  getWarrantyUrl,
} from './core/links/siteAddresses'
export { dispatchTrackingUrl, formatUserAgent, getMetrics } from './core/links/tracking'
export { hasFinance, isPrime } from './core/prices/customer'
export { getMaxInstallmentWithoutTax, getMaxIvuInstallmentWithoutTax } from './core/prices/installments'
export { OfferManager } from './core/prices/OfferManager'
export {
  formatOfferPayments,
  getCardWithBestInstallment,
  type OfferPayments,
} from './core/prices/offerPayments'
export type { InstallmentPlan, OfferRecord } from './core/prices/offerRecord'
export { getOffersApiUrl } from './core/prices/offersAddress'
export type { PaymentSummary } from './core/prices/paymentSummaries'
export { hasCreditCardDiscount, type CardView, type PriceView } from './core/prices/priceViews'
export { getOPN, hasHighlightedPrice, hasOPN, isPromotional } from './core/prices/promotions'
export {
  getFromPrice,
  getMinimumPriceByType,
  getPickupStoreOffer,
  isMainOffer,
  selectMainOffer,
  selectOfferById,
  selectOfferBySkuAndSeller,
  selectOffersByCondition,
  selectOffersBySellerId,
  selectOffersBySkus,
} from './core/prices/selectOffers'
export {
  hasPrime,
  isEligibleToIvuCheckout,
  isFulfillment,
  isFulFillmentOffer,
  showEventStamp,
} from './core/prices/stamps'
export { getFilteredOffers, getWinningOffers } from './core/prices/winningOffers'
export {
  canShowAssortedInfo,
  getAttributeFromProduct,
  getAttributes,
  getAuthorName,
  getEans,
  getProductAttributes,
  isHardcover,
} from './core/product/attributes'
export {
  formatBookAuthorKey,
  getBookAuthorPublications,
  isAuthorBio,
  normalizeBookAuthorPublications,
} from './core/product/authorPublications'
export { getLaunchingAt, isExclusiveProduct, isPreSale } from './core/product/availability'
export { formatProductToBasket, getExtraProducts, isVipSelected } from './core/product/bundle'
export {
  isAlcoholicaBeverages,
  isAutomotive,
  isBaby,
  isBabyDisclaimer,
  isBeauty,
  isBooks,
  isCategoriesBlacklisted,
  isCellphone,
  isDigital,
  isFurnitures,
  isGiftVoucher,
  isMakeup,
  isResearcher,
  isVertical,
} from './core/product/categories'
export {
  formatHomePage,
  formatNotFoundPage,
  formatPage,
  getDefaultComponents,
  getPageDescription,
  getPageTitle,
  getProductPageComponents,
  type PageRecord,
} from './core/product/formatPage'
export {
  formatProduct,
  isDigitalProduct,
  isFashionItem,
  isRecommendedProduct,
  type ProductRecord,
} from './core/product/formatProduct'
export {
  BOOK_AUTHOR_INFO_POSITION,
  BOOK_AUTHOR_PLACEMENT,
  CEP_COOKIE,
  OUT_OF_STOCK,
  PLACEMENT_TYPE_VIP,
  SELECTED_FROM_ADDRESSES,
} from './core/product/names'
export { isFeatureEnabled, overrideConfiguration, overrideIds } from './core/product/overrides'
export { getPFMPlacement, getQueryStringParam } from './core/product/placement'
export { getProductAndOffersApiUrl, getProductApiUrl } from './core/product/productAddresses'
export {
  formatSitePage,
  getTessikComponentByType,
  getTessikPublications,
  getTessikURL,
  normalizePublications,
  type Publication,
} from './core/product/publications'
export { getVideoDimensions, getYoutubeVideoId, gridSizes } from './core/product/publishedSizes'
export { getSaleSolution } from './core/product/saleSolution'
export { slugify } from './core/product/slugify'
export {
  getDeliveryDaysPNLFormatted,
  getDeliveryDaysSFSFormatted,
  getDeliveryDaysTag,
  getPnlFreight,
} from './core/sellers/deliveryDays'
export {
  canShowPickupStoreModalOnPressBuyButton,
  getKelmBuyboxStore,
  isKelmPickupStoreExclusive,
  isKelmStoreBuyboxActive,
} from './core/sellers/kelmBuybox'
export {
  getSellerLogo,
  getSellerName,
  is1PProduct,
  is3PProduct,
  isPickupStoreSeller,
  isSellerQarv,
} from './core/sellers/seller'
export { findSISById, isSIS, isSISById } from './core/sellers/storeInStore'
export {
  fetchStoresUrl,
  getPickupStores,
  getStoresByContext,
  getStoresCount,
  mountStoreId,
  type Store,
  type StoreEntry,
} from './core/sellers/stores'
export { convertToVars, formatSkus, type SkuRecord } from './core/skus/formatSkus'
export { getConditionColor, getOptionColor } from './core/skus/optionColors'
export {
  chooseBestImage,
  getAlt,
  getColorImage,
  getImage,
  groupImagesByVariations,
} from './core/skus/pictures'
export {
  getDiffProductId,
  getSelectedSku,
  getSkusApiUrl,
  getVariationsBySkuId,
  isDiff,
  selectSkuById,
  selectSkusByVars,
} from './core/skus/selectSkus'
export {
  getAllVarsWithUniqueValuesAvailable,
  getDefaultCondition,
  getVariationsType,
  isAllVariationsFilled,
  isSelectionUnavailable,
} from './core/skus/variations'
export {
  extractVideoUrl,
  formatAutoplayParam,
  kalturaSecureVideo,
  relativeProtocol,
} from './core/skus/videos'
export { decode, encode } from './core/text/base64'
export { capitalize, firstCapitalLetter, transformText } from './core/text/capitalize'
export { addMonths, addWeeks, formatDate, getDayAndMonthFromDate, getTimestamp } from './core/text/dates'
export { getDescriptionApiPublicUrl, getDescriptionApiUrl } from './core/text/descriptionAddresses'
export { enlist, enlistMap } from './core/text/enlist'
export { experiment, setExperiment } from './core/text/experiment'
export { extractUrl } from './core/text/extractUrl'
export { formatError } from './core/text/formatError'
export { getDeviceType } from './core/text/getDeviceType'
export { decodeHTML, encodeHTML, extractParagraph, removeHTML } from './core/text/html'
export { isEnabled } from './core/text/isEnabled'
export { formatFloat, formatInt, formatMoney } from '../design_kit'
export { perfMarkEnd, perfMarkStart } from './core/text/performanceMarks'
export { scrollTo } from './core/text/scrollTo'
export { truncate } from './core/text/truncate'
export { validEmail } from './core/text/validEmail'
