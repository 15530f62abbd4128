import type { ComponentData, Publication } from '../core/api'
import type { LinkSettings } from '../core/links'

/** The screen's settings, as blocks read them. */
export type BlockConfigs = LinkSettings & { showPublishes?: boolean; [setting: string]: unknown }

/** An item of a block that can be pressed. */
export type PublishedItem = ComponentData

/** What a page tells all of its blocks. */
export type PageSettings = {
  /** The name under which requests and analytics know the screen. */
  screenName?: string
  configs?: BlockConfigs
  /** The part of the shop that analytics name. */
  department?: string
  /** The seller whose page this is. */
  sellerId?: string
  /** "black" selects the dark looks. */
  theme?: string
  hotsiteType?: string
  preferredPaymentOption?: string
  margins?: { horizontal: number; bottom: number }
  /** The width available to the block, where it isn't the whole screen's. */
  width?: number
}

/** What every block receives that takes a component as it was published. */
export type BlockProps = PageSettings & {
  publicationData?: Publication | null
  componentData?: ComponentData
  onPress?: (item: PublishedItem) => void
}
