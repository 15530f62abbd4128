import { imageIndex, sharedImages } from '../../core/brand'
import type { BrandSetup } from '../BrandSetup'

export const brandSetup: BrandSetup = {
  key: 'teka',
  modules: [],
  plugins: [],
  assets: imageIndex(sharedImages),
}
