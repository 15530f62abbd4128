import { InternationalStamp, SuggestStamp } from '../../brand_views'
import { imageIndex, sharedImages } from '../../core/brand'
import type { BrandSetup } from '../BrandSetup'

export const brandSetup: BrandSetup = {
  key: 'teka',
  modules: [],
  plugins: [
    { name: 'ProductCell.SuggestStamp', moduleCall: () => SuggestStamp },
    { name: 'ProductCell.InternationalStamp', moduleCall: () => InternationalStamp },
  ],
  assets: imageIndex(sharedImages),
}
