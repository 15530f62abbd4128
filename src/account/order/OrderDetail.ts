import type { OrderCardRecord } from '../order_card/OrderEntry'

type Amount = { name?: string; description?: string }
export type PaymentMethod = { image?: string; description?: string; typePayment?: string; pixId?: string }
export type DeliveryAddress = {
  title?: string
  address?: string
  number?: string
  neighborhood?: string
  city?: string
  state?: string
  zipCode?: string
}

/** One order, as its back end describes it. */
export type OrderDetail = {
  id?: string
  subtitle?: string
  images?: { href?: string }[]
  /** While either is set, only the deliveries show. */
  productSelected?: unknown
  productSelectedLoading?: unknown
  summaries?: {
    payment?: {
      title?: string
      sale?: Amount
      freight?: Amount
      purchase?: Amount
      information?: PaymentMethod[]
    }
    address?: DeliveryAddress
  }
  session?: { items?: OrderCardRecord[] }
}
