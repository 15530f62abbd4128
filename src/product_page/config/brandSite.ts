import { hostOf, type BrandKey } from '../../core/brand'

/** A page of a brand's web site. */
export const brandSite = (brand: BrandKey, path = '') => hostOf('site', brand) + path
