export { getTextStyled } from './brandCase'
export {
  deliveryByMessage,
  getDailyOfferTitle,
  getHomeLoginDescriptionText,
  getHomeLoginHelloText,
  getHotOfferTitle,
} from './brandTexts'
export {
  addingValuesOnDate,
  getCurrentDateWithSum,
  isAllFinalDatesExpired,
  isFinalDateExpired,
  isYetToCome,
  readDate,
  writeDate,
} from './dates'
export { formatDate, getDayAndMonthFromDate } from './days'
export { enlistMap } from './enlist'
export { extractUrl } from './extractUrl'
export { groupedNumber } from './groupedNumber'
export { encodeHTML } from './html'
export { firstCapitalLetter } from './letterCase'
export { lightenDarkenColor } from './lightenDarkenColor'
export {
  anyValidItem,
  productIdsAndNamesInCSVFormat,
  productIdsInCSVFormat,
  removeEmptyAttributes,
  removeEmptyItemsOnArray,
  stringsInCSVFormat,
} from './lists'
export {
  formatMoney,
  formatNumber,
  formatProductPriceNumber,
  moneyInCentsFormat,
  priceToValueString,
} from './money'
export { favoriteImage, getImageURL, getSelectedImageURL } from './pictures'
export { allItemsAreProduct, getNestedItems } from './publishedItems'
export {
  changeAll,
  foldText,
  formatDepartmentTitleForLink,
  isValidEmail,
  pluralize,
  removeAccentsFromString,
} from './text'
export { randomUuid } from './randomUuid'
export { timeUuid } from './timeUuid'
