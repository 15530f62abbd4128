import { getDayAndMonthFromDate } from '../../core/formats'
import { requestCreator } from '../store/calls/requestCreator'
import type { PageThunk } from '../store/productState'
import { credentialsOf } from '../store/session/credentials'
import {
  customerLogged,
  customerNotLogged,
  isCustomerLogged,
  lastOrderCall,
} from '../store/session/lastOrder'

type Delivery = {
  readonly deliveryPromissedDate?: string
  readonly deliveredDate?: string
  readonly orderDate?: string
  readonly eventName?: string
  readonly message?: string
  readonly orderLines?: readonly { readonly images?: readonly { readonly small?: string }[] }[]
}
type Orders = readonly { readonly deliveries?: readonly Delivery[] }[]

/** Loads the status of the customer's last order. */
export const fetchLastOrder = requestCreator(
  lastOrderCall,
  ({ configuration }, customerId: string, token: string) => ({
    url: configuration.endpoints.lastOrderUrl,
    query: { customerId, token },
    read: summaryOf,
  }),
)

function summaryOf([order]: Orders) {
  if (!order) return { haveOrder: false }
  const delivery = order.deliveries?.[0] ?? {}
  return {
    haveOrder: true,
    deliveryPromissedDate: getDayAndMonthFromDate(delivery.deliveryPromissedDate),
    deliveredDate: getDayAndMonthFromDate(delivery.deliveredDate),
    orderDate: getDayAndMonthFromDate(delivery.orderDate),
    productImage: delivery.orderLines?.[0]?.images?.[0]?.small ?? '',
    statusPayment: delivery.eventName ?? '',
    orderMessage: delivery.message ?? '',
  }
}

/** Stores whether a customer is logged in, beside the last order. */
export const getLogin = (): PageThunk => (dispatch, getState) => {
  const { customerId } = credentialsOf(getState())
  dispatch(isCustomerLogged())
  dispatch(customerId ? customerLogged({ customerId }) : customerNotLogged())
}
