/** A store that holds a SKU. Days are absent or null where it doesn't offer that way, and 0 for today. */
export type Store = {
  readonly id?: string
  readonly name?: string
  readonly sellerStoreId?: string
  readonly address?: { readonly zipCode?: string }
  readonly canPickUpInStore?: boolean
  readonly canPickUpInStoreScheduled?: boolean
  readonly deliveryDaysPNLH?: number | null
  readonly deliveryDaysPNLA?: number | null
  readonly deliveryDaysSFS?: number | null
}
export type StoreEntry = {
  readonly result?: readonly Store[]
  readonly selectedStore?: Store
  readonly isLoading?: boolean
  readonly error?: unknown
  readonly cep?: string
}
