import { InternationalStamp } from '../../brand_views'
import { imageIndex } from '../../core/brand'
import { piloImages } from '../../core/brand/images/pilo'
import type { BrandSetup } from '../BrandSetup'

export const brandSetup: BrandSetup = {
  key: 'pilo',
  modules: [],
  plugins: [{ name: 'ProductCell.InternationalStamp', moduleCall: () => InternationalStamp }],
  assets: imageIndex(piloImages),
}
