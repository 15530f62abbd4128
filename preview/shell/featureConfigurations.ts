import type { BrandKey } from '../../src/core/brand'
import type { FeatureConfiguration } from '../../src/core/shell'
import { exploreSettings } from './exploreSettings'
import { hotsiteSettings } from './hotsiteSettings'
import { storeOfferSettings } from './storeOfferSettings'
import { wishlistSettings } from './wishlistSettings'

/** The shell's own configurations of features, by the names that screens ask for. */
export const featureConfigurations = (
  backEnds: string,
  brand: BrandKey,
): Record<string, FeatureConfiguration> => ({
  audience_manager: { extras: { tessik_allowed_segments: 's-casa,s-eletro' } },
  'shell-native-home': { extras: { enabled_features: 'topFavorites' } },
  'shell-native-favorites': { extras: wishlistSettings(backEnds) },
  'shell-native-kelm': { extras: storeOfferSettings(backEnds) },
  'shell-native-explore': { extras: { ...exploreSettings(backEnds), brand } },
  'shell-hotsite': {
    extras: {
      ...hotsiteSettings(backEnds),
      tireCategory: true,
      garage: brand === 'ovra',
      tvoffer: true,
      tessik_endpoint: `${backEnds}/publications/tessik-api/publication/app`,
    },
  },
})
