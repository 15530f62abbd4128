import type { FeatureConfiguration } from '../../core/shell'
import type { HotsiteProps, HotsiteScreenProps } from '../../listing'

/** Each template takes what it needs: the screen's properties, as one record and each for itself. */
export type TemplateProps = HotsiteScreenProps & HotsiteProps & { hotsiteConfig: FeatureConfiguration }
