import { ConditionBadges, FromLabel, InternationalStamp } from '../../brand_views'
import { imageIndex } from '../../core/brand'
import { vrunImages } from '../../core/brand/images/vrun'
import type { BrandSetup } from '../BrandSetup'

export const brandSetup: BrandSetup = {
  key: 'vrun',
  modules: [],
  plugins: [
    { name: 'ProductCell.FirstLine', moduleCall: () => ConditionBadges },
    { name: 'ProductCell.InternationalStamp', moduleCall: () => InternationalStamp },
    { name: 'ProductCell.BeforePrice', moduleCall: () => FromLabel },
  ],
  assets: imageIndex(vrunImages),
}
