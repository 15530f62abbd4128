import type { BasketConfig } from '../config/BasketConfig'

/** What can be told of a delivery. A rule that misses something leaves the text to the next one. */
export type Delivery = {
  config: BasketConfig
  optionId?: string
  /** Until it arrives. */
  businessDays?: number | null
  hours?: number | null
  isVirtual?: boolean
  isScheduled?: boolean
  /** The first day that can be chosen, as "DD-MM-YYYY". */
  scheduleDate?: string | null
  /** A nearby store sends it, or hands it over, within hours. */
  isFromNearbyStore?: boolean
  /** Who brings it to the store where the customer fetches it. */
  storeTypes?: readonly string[]
  presale?: Presale
  /** "receber em até 2 horas" rather than "até 2 horas". */
  isLong?: boolean
}

/** How much of it waits for its launch: one product, whose date is told, some or all. */
export type Presale = {
  share?: 'one' | 'some' | 'all'
  businessDays?: number | null
  launchingAt?: string | null
}
