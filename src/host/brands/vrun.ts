import { ConditionBadges, FromLabel, InternationalStamp } from '../../brand_views'
import { imageIndex, sharedImages } from '../../core/brand'
import type { BrandSetup } from '../BrandSetup'

export const brandSetup: BrandSetup = {
  key: 'vrun',
  modules: [],
  plugins: [
    { name: 'ProductCell.FirstLine', moduleCall: () => ConditionBadges },
    { name: 'ProductCell.InternationalStamp', moduleCall: () => InternationalStamp },
    { name: 'ProductCell.BeforePrice', moduleCall: () => FromLabel },
  ],
  assets: imageIndex(sharedImages),
}
