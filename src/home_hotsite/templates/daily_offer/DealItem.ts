import type { ComponentData, ProductCellRecord } from '../../../core/api'

type Rate = number | string | null

/** A product of the offers of the day. */
export type DealCell = ProductCellRecord & {
  /** A published link, which may tell of a campaign. */
  link?: string
  listPrice?: string
  discount?: { rate?: Rate }
  cashback?: { rate?: Rate; rateString?: string; valueString?: string }
}

/** An offer of the day: its product, the kind of deal, and what the editors say of it. */
export type DealItem = { prodId?: string; type?: string; header?: string; cell?: DealCell | null }

/** The block that dresses the page: its banner, the end of the offers and colours of deals. */
export type OfferComponent = ComponentData & { banner?: string; timeLeft?: string }
