import type { FeatureConfiguration } from '../../src/core/shell'
import { hotsiteSettings } from './hotsiteSettings'
import { wishlistSettings } from './wishlistSettings'

/** The shell's own configurations of features, by the names that screens ask for. */
export const featureConfigurations = (backEnds: string): Record<string, FeatureConfiguration> => ({
  audience_manager: { extras: { tessik_allowed_segments: 's-casa,s-eletro' } },
  'shell-native-home': { extras: { enabled_features: 'topFavorites' } },
  'shell-native-favorites': { extras: wishlistSettings(backEnds) },
  'shell-hotsite': {
    extras: {
      ...hotsiteSettings(backEnds),
      tireCategory: true,
      garage: true,
      tvoffer: true,
      tessik_endpoint: `${backEnds}/publications/tessik-api/publication/app`,
    },
  },
})
