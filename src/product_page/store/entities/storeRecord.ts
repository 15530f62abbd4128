/** A store that holds a SKU. Days are absent or null where it doesn't offer that way, and 0 for today. */
export type Store = {
  readonly id?: string
  readonly name?: string
  readonly sellerStoreId?: string
  readonly address?: {
    readonly address?: string
    readonly number?: string
    readonly neighborhood?: string
    readonly city?: string
    readonly state?: string
    readonly zipCode?: string
  }
  /** What customers should know before they go there. */
  readonly furtherInformation?: string
  /** In kilometres from the customer. */
  readonly distance?: number
  /** Whether it is open as the answer comes. */
  readonly open?: boolean
  /** Opening hours by weekday, such as "monday"; those for pick-up come before the usual ones. */
  readonly deliveryDay?: OpeningHours | null
  readonly schedules?: OpeningHours | null
  readonly canPickUpInStore?: boolean
  readonly canPickUpInStoreScheduled?: boolean
  readonly deliveryDaysPNLH?: number | null
  readonly deliveryDaysPNLA?: number | null
  readonly deliveryDaysSFS?: number | null
}
type OpeningHours = Readonly<Partial<Record<string, { readonly start?: string; readonly end?: string }>>>
export type StoreEntry = {
  readonly result?: readonly Store[]
  readonly selectedStore?: Store
  readonly isLoading?: boolean
  readonly error?: unknown
  readonly cep?: string
}
