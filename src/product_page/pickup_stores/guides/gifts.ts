/*
 * Matches a product's tags against the gift tags in the configuration. The matches decide whether
 * the product has a gift, and the first of them picks which one. The feature switch is a separate
 * test that a caller must combine with these.
 */
import type { ProductConfiguration } from '../../config/productConfiguration'
import { isEnabled } from '../../config/isEnabled'

/** The tags that stand for a gift. */
export const getGiftTags = ({ gift }: ProductConfiguration, tags: readonly string[] = []) =>
  tags.filter((tag) => gift?.tags?.includes(tag))

/** The gift for a product with these tags. */
export function giftOf(configuration: ProductConfiguration, tags?: readonly string[]) {
  // The order of the product's tags decides: for ['b', 'a'] with both configured, 'b' is used.
  const [tag] = getGiftTags(configuration, tags)
  return tag ? (configuration.gift?.[tag] as Gift | undefined) : undefined
}
type Gift = { readonly image?: string; readonly name?: string }

export const isGift = (configuration: ProductConfiguration, tags?: readonly string[]) =>
  getGiftTags(configuration, tags).length > 0

export const isGiftEnabled = ({ feature }: ProductConfiguration) => isEnabled(feature.gift)
