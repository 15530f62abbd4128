/** A store that has a SKU. The days are 0 for today, and null or missing if the store doesn't offer that service. */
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
  /** The distance from the customer in kilometres. */
  readonly distance?: number
  /** Whether it was open when the back end answered. */
  readonly open?: boolean
  /** Opening hours by weekday, such as "monday". Those in `deliveryDay` are for pickup, and take precedence. */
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
