import { InternationalStamp, SuggestStamp } from '../../brand_views'
import { imageIndex } from '../../core/brand'
import { tekaImages } from '../../core/brand/images/teka'
import { Explore } from '../../explore'
import type { BrandSetup } from '../BrandSetup'

export const brandSetup: BrandSetup = {
  key: 'teka',
  modules: [{ name: 'ExploreTeka', moduleCall: () => Explore }],
  plugins: [
    { name: 'ProductCell.SuggestStamp', moduleCall: () => SuggestStamp },
    { name: 'ProductCell.InternationalStamp', moduleCall: () => InternationalStamp },
  ],
  assets: imageIndex(tekaImages),
}
