import type { ComponentData, Publication } from '../core/api'
import type { LinkSettings } from '../core/links'

/** The screen's settings, as blocks read them. */
export type BlockConfigs = LinkSettings & { showPublishes?: boolean; [setting: string]: unknown }

/** An item of a block that can be pressed. */
export type PublishedItem = ComponentData

/** What every block made from a published component receives. */
export type BlockProps = {
  screenName?: string
  publicationData?: Publication | null
  componentData?: ComponentData
  configs?: BlockConfigs
  margins?: { horizontal: number; bottom: number }
  onPress?: (item: PublishedItem) => void
  /** "black" selects the dark looks. */
  theme?: string
  hotsiteType?: string
  preferredPaymentOption?: string
}
