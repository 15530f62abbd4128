/** Something that a customer can do with a delivery. */
export type OrderAction = {
  id?: string
  name?: string
  orderId?: string
  /** A path below the address of the orders, or a page of the site. */
  resource?: { href?: string; type?: string }
}
export type WarningAction = OrderAction & { actionNameSuccess?: string; actionNameError?: string }
export type OrderPictureRecord = { href?: string; resource?: { href?: string } }
export type TimelineStep = { id?: string; name?: string }

/** One delivery, as the orders' back end describes it. */
export type OrderCardRecord = {
  id?: string
  name?: string
  title?: string
  description?: string
  label?: string
  images?: OrderPictureRecord[]
  tagList?: { id?: string; text?: string }[]
  actualEvent?: string
  timeline?: TimelineStep[]
  mainAction?: WarningAction
  secondaryActions?: OrderAction[]
  o2OPasswd?: { showText?: string }
  orderlineId?: string
  orderId?: string
  deliveryId?: string
}

/** An entry of the list: a delivery, a compact card, a notice or a link to the grocery's orders. */
export type OrderEntry = OrderCardRecord & {
  simpleCard?: SimpleCardRecord
  content?: string
  cardText?: string
  buttonText?: string
  url?: string
}

export type SimpleCardRecord = {
  id?: string
  eta?: { description?: string; date?: string; showAsHour?: boolean }
  beam?: { message?: string; color?: string }
  orderId?: string
  seller?: { category?: string; name?: string; image?: string }
  secondaryActions?: OrderAction[]
}

/** Gives each entry a key that stays the same when others are added or removed. */
export function withKeys<Entry extends OrderEntry>(entries: readonly Entry[]) {
  const seen = new Map<string, number>()
  return entries.map((entry) => {
    const { id, orderId, deliveryId, orderlineId, simpleCard } = entry
    const name = [orderId ?? simpleCard?.orderId ?? id, deliveryId, orderlineId].join('/')
    const count = seen.get(name) ?? 0
    seen.set(name, count + 1)
    return { entry, key: count ? `${name}/${count}` : name }
  })
}
