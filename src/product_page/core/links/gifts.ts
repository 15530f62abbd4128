import type { ProductConfiguration } from '../config/productConfiguration'
import { isEnabled } from '../text/isEnabled'

/** The tags that say with what gift the product comes. */
export const getGiftTags = ({ gift }: ProductConfiguration, tags: readonly string[] = []) =>
  tags.filter((tag) => gift?.tags?.includes(tag))

export const isGift = (configuration: ProductConfiguration, tags?: readonly string[]) =>
  getGiftTags(configuration, tags).length > 0

export const isGiftEnabled = ({ feature }: ProductConfiguration) => isEnabled(feature.gift)
