import type { PublishedItem } from '../../../content_engine'
import type { ProductCellRecord } from '../../../core/api'
import type { ExtraParams } from '../../../core/links'

/** A slide, ready to draw. */
export type GallerySlide =
  | { type: 'product'; content: ProductCellRecord }
  | { type: 'product-banner'; content: PressedProduct; component: PublishedItem }
  | { type: 'banner'; content: PictureContent; backgroundColor?: string }
  | { type: 'department'; component: PublishedItem }

type PressedProduct = ProductCellRecord & { extraParams?: ExtraParams }
export type PictureContent = {
  link?: string
  image?: string | null
  /** What a screen reader says of the picture. */
  label?: string
  extraParams?: ExtraParams
}

/** A slide as it is pressed: it leads to a product or to a link. */
export type PressedRecord = {
  prodId?: string
  productId?: string
  link?: string
  extraParams?: ExtraParams
}
