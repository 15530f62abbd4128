import type { BasketConfig } from '../config/BasketConfig'

/** What is known of a delivery. If a rule lacks a value, the next rule provides the text. */
export type Delivery = {
  config: BasketConfig
  optionId?: string
  /** Business days until delivery. */
  businessDays?: number | null
  hours?: number | null
  isVirtual?: boolean
  isScheduled?: boolean
  /** The first day that can be chosen, as "DD-MM-YYYY". */
  scheduleDate?: string | null
  /** A nearby store ships the order or has it ready for pick-up within hours. */
  isFromNearbyStore?: boolean
  /** Who brings the order to the store where the customer picks it up. */
  storeTypes?: readonly string[]
  presale?: Presale
  /** "receber em até 2 horas" rather than "até 2 horas". */
  isLong?: boolean
}

/** How much of the order is on presale: its only product, some products or all. Only the first has a launch date. */
export type Presale = {
  share?: 'one' | 'some' | 'all'
  businessDays?: number | null
  launchingAt?: string | null
}
