import type { BlockConfigs, FlexTessikModel } from '../../content_engine'
import type { ProductCellRecord } from '../../core/api'
import type { ExtraParams } from '../../core/links'

/** What editors say of each published offer's campaign, in their order. */
type Campaigns = (ExtraParams | null | undefined)[]

/** Offers that end soon. */
export type HotOffers = {
  title?: string
  productCells?: ProductCellRecord[]
  /** All that are published, of which the cells are the first. */
  productIds?: string[]
  extraParams?: Campaigns
  params?: ExtraParams
}

/** The offer of the day: a product, or a picture with several of them. */
export type DailyOffer = {
  product?: ProductCellRecord
  productIds?: string[]
  extraParams?: Campaigns
  headerImageURL?: string
  productCells?: ProductCellRecord[]
  backgroundColor?: string
}

/** What the home has loaded for its offers; the device keeps it for the next start. */
export type HomeOffers = {
  dailyOffer?: DailyOffer | null
  hotOffers?: HotOffers | null
  finalDate?: unknown
}
export type HomeOffersProps = { data?: HomeOffers | null; configs?: BlockConfigs; item?: FlexTessikModel }
