import { BrandManager } from '../brand'
import { addQueryParams } from './urls'

/** The hosts of a brand's web store, as the source of a regular expression. */
const storeHost = (brandName: string) => `(?:www\\.)?${brandName}\\.com(?:\\.br)?`

/** Whether a link leads to the brand's web store. */
export const containsBrandDomain = (url: string | null | undefined, brandName: string) =>
  new RegExp(`^(?:https?://)?${storeHost(brandName)}(?:[/?#]|$)`, 'i').test(url ?? '')

/** The site path of a link to the running brand's web store. */
export const extractHotsiteURL = (url: string | null | undefined) =>
  (url ?? '')
    .replace(new RegExp(`(^|/)${storeHost(BrandManager.brandName)}/`, 'i'), '$1')
    .replace('https://', '')
    .replace('http://', '')

/** A page of the web store without the header and footer that the app draws itself; other links stay. */
export const addParametersToRemoveHeaderAndFooter = (url: string, brandName: string) =>
  containsBrandDomain(url, brandName) ? addQueryParams(url, { header: false, footer: false }) : url
