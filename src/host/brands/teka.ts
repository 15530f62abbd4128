import { InternationalStamp, SuggestStamp } from '../../brand_views'
import { imageIndex } from '../../core/brand'
import { tekaImages } from '../../core/brand/images/teka'
import type { BrandSetup } from '../BrandSetup'

export const brandSetup: BrandSetup = {
  key: 'teka',
  modules: [],
  plugins: [
    { name: 'ProductCell.SuggestStamp', moduleCall: () => SuggestStamp },
    { name: 'ProductCell.InternationalStamp', moduleCall: () => InternationalStamp },
  ],
  assets: imageIndex(tekaImages),
}
