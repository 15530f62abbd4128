import { fieldsOf, listOf, readText } from '../answers'

/** The state of the customer's last order. Screens show only its first delivery. */
export type LastOrder = { orderId?: string; deliveries?: LastDelivery[] }

/** Its dates are texts "DD/MM/YYYY", and missing until they are known. */
export type LastDelivery = {
  /** The status in words. */
  message?: string
  /** Something is wrong with the delivery. */
  warning?: unknown
  orderDate?: string
  sentDate?: string
  deliveryPromissedDate?: string
  deliveredDate?: string
  orderLines?: LastOrderLine[]
}
export type LastOrderLine = { productId?: string; images?: { big?: string; small?: string }[] }

export const readLastOrder = fieldsOf<LastOrder>({
  orderId: readText,
  deliveries: listOf<LastDelivery>({
    message: readText,
    orderDate: readText,
    sentDate: readText,
    deliveryPromissedDate: readText,
    deliveredDate: readText,
    orderLines: listOf<LastOrderLine>({
      productId: readText,
      images: listOf({ big: readText, small: readText }),
    }),
  }),
})
