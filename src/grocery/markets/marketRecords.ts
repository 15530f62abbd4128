/** A market near the customer, as the partner's gateway describes it. */
export type Market = {
  id: number | string
  /** In the addresses of the partner's site. */
  slug: string
  /** The `id` of its `MarketType`. */
  typeId?: number
  /** What it offers: 1 is delivery, 2 is pick-up. */
  deliveryTypes?: { id: number; name?: string }[]
  /** One of the group's own stores, which have a screen outside the grocery. */
  isKelm?: boolean
  /** The link to that screen. */
  redirectDeepLink?: string
  storeBrandName?: string
  /** The minimum order, in reais. */
  minOrderValue?: number
  /** In kilometres. */
  distance?: number | null
  imageLogoThumbnail?: string
  image_logo_thumbnail?: string
  /** When it delivers and when orders can be picked up, by `currentDelivery`. */
  deliveryDates?: Record<string, DeliveryDate | undefined>
}

/** Times of delivery or pick-up: as a text, or by days and hours. */
export type DeliveryDate = {
  deliveryString?: string
  days?: {
    day: string
    hours?: { from: number; to: number; available: boolean; deliveryFee: number }[]
  }[]
}

/** A type of market, such as "supermercados"; the id 0 stands for all types. */
export type MarketType = { id: number; label: string; description?: string }

/** The markets to choose from, and what is chosen of them. */
export type StoreState = {
  /** Missing until it has been loaded. */
  list?: Market[]
  /** The place that `list` was loaded for. */
  listPlace?: string
  /** The version of `list`, with which the gateway can tell that it hasn't changed. */
  integrityKey?: string
  /** The types as the partner names them; missing until they have been loaded, or failed to load. */
  types?: MarketType[]
  /** The chosen type; 0 stands for all. */
  currentType: number
  /** 0 is delivery, 1 is pick-up in the store. */
  currentDelivery: number
  pending: { list?: boolean }
}
