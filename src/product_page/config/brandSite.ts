import { brandNames, type BrandKey } from '../../core/brand'
import { settingsOf } from './settingsOf'

/** A page of a brand's web site. */
export const brandSite = (brand: BrandKey, path = '') =>
  `https://${settingsOf(brandNames[brand]).domain}${path}`
