/*
 * Gathers the settings of several features into one record, keyed by the names that screens ask
 * for.
 */
import type { BrandKey } from '../../src/core/brand'
import type { FeatureConfiguration } from '../../src/core/shell'
import { exploreSettings } from './exploreSettings'
import { hotsiteSettings } from './hotsiteSettings'
import { storeOfferSettings } from './storeOfferSettings'
import { wishlistSettings } from './wishlistSettings'

/** The shell's own configurations of features, by the names that screens ask for: on Android, and on iOS. */
export function featureConfigurations(
  backEnds: string,
  brand: BrandKey,
): Record<string, FeatureConfiguration> {
  const hotsite = {
    ...hotsiteSettings(backEnds),
    tireCategory: true,
    garage: brand === 'ovra',
    tvoffer: true,
    tessik_endpoint: `${backEnds}/publications/tessik-api/publication/app`,
  }
  // The const assertion keeps each row a tuple, so the compiler can tell the settings in front
  // from the names after them.
  const settings = [
    [{ tessik_allowed_segments: 's-casa,s-eletro' }, 'audience_manager'],
    [{ enabled_features: 'topFavorites' }, 'shell-native-home', 'shell_home_service'],
    [wishlistSettings(backEnds), 'shell-native-favorites', 'shell_wishlist_service'],
    [storeOfferSettings(backEnds), 'shell-native-kelm', 'shell_kelm_offers_service'],
    [{ ...exploreSettings(backEnds), brand }, 'shell-native-explore', 'shell_explore_service'],
    [hotsite, 'shell-hotsite', 'shell_hotsite_service'],
  ] as const
  // A row with two names yields two entries: hotsite is found under 'shell-hotsite' and
  // 'shell_hotsite_service'. Both hold the same extras object, so a change made through one shows
  // in the other.
  return Object.fromEntries(settings.flatMap(([extras, ...names]) => names.map((name) => [name, { extras }])))
}
