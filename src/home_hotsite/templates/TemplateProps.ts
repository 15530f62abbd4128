import type { FeatureConfiguration } from '../../core/shell'
import type { HotsiteProps, HotsiteScreenProps } from '../../listing'

/** What templates can take: the screen's properties, both as one record and one by one. */
export type TemplateProps = HotsiteScreenProps & HotsiteProps & { hotsiteConfig: FeatureConfiguration }
