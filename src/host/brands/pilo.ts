import { InternationalStamp } from '../../brand_views'
import { imageIndex, sharedImages } from '../../core/brand'
import type { BrandSetup } from '../BrandSetup'

export const brandSetup: BrandSetup = {
  key: 'pilo',
  modules: [],
  plugins: [{ name: 'ProductCell.InternationalStamp', moduleCall: () => InternationalStamp }],
  assets: imageIndex(sharedImages),
}
