import type { BrandKey, BrandPlugin, ImageIndex } from '../core/brand'

/** What one brand's app holds beyond the common screens. */
export type BrandSetup = {
  key: BrandKey
  /** Screens of its own, which the shell opens by name. */
  modules: BrandPlugin[]
  /** Pieces that it adds to shared screens. */
  plugins: BrandPlugin[]
  /** Taken from the brand's own folder, so that no phone carries another brand's pictures. */
  assets: ImageIndex
}
