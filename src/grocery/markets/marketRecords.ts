/** A market near the customer, as the partner's gateway describes it. */
export type Market = {
  id: number | string
  /** Its word in the addresses of the partner's site. */
  slug: string
  /** The kind of market that it is. */
  typeId?: number
  /** How it hands over: 1 is delivery, 2 is pick-up. */
  deliveryTypes?: { id: number; name?: string }[]
  /** One of the group's own stores, which the app shows elsewhere. */
  isKelm?: boolean
  /** Where the app shows such a store. */
  redirectDeepLink?: string
  storeBrandName?: string
  /** The smallest basket, in reais. */
  minOrderValue?: number
  /** In kilometres. */
  distance?: number | null
  imageLogoThumbnail?: string
  image_logo_thumbnail?: string
  /** When it hands over, for each way of doing so. */
  deliveryDates?: Record<string, DeliveryDate | undefined>
}

/** When a market hands over: in a text, or by days and hours. */
export type DeliveryDate = {
  deliveryString?: string
  days?: {
    day: string
    hours?: { from: number; to: number; available: boolean; deliveryFee: number }[]
  }[]
}

/** A kind of market; 0 stands for all of them. */
export type MarketType = { id: number; label: string; description?: string }

/** The markets to choose from, and what is chosen of them. */
export type StoreState = {
  /** None until the partner has told them. */
  list?: Market[]
  /** The place that they deliver to. */
  listPlace?: string
  /** The version of the list, as the gateway marks it. */
  integrityKey?: string
  /** As the partner names them; none until it has told, or failed to. */
  types?: MarketType[]
  /** The chosen type; 0 stands for all. */
  currentType: number
  /** 0 is delivery, 1 is pick-up in the store. */
  currentDelivery: number
  pending: { list?: boolean }
}
