import type { FeatureConfiguration } from '../../src/core/shell'
import { hotsiteSettings } from './hotsiteSettings'

/** The shell's own configurations of features, by the names that screens ask for. */
export const featureConfigurations = (backEnds: string): Record<string, FeatureConfiguration> => ({
  audience_manager: { extras: { tessik_allowed_segments: 's-casa,s-eletro' } },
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
