import { defineCall } from '../calls/defineCall'
import { entrySlice, type CallFlags } from '../calls/follow'
import { customerChanged } from './customerChanged'

/** How far the customer's last order is; dates as "25/12". */
type LastOrder = {
  readonly haveOrder: boolean
  readonly orderDate?: string
  readonly deliveryPromissedDate?: string
  readonly deliveredDate?: string
  readonly productImage?: string
  readonly statusPayment?: string
  readonly orderMessage?: string
}
export const lastOrderCall = defineCall<LastOrder, unknown>('FETCH_LAST_ORDER', { ofCustomer: true })

const unknown: CallFlags & LastOrder = { haveOrder: false }
export const lastOrder = entrySlice(unknown, ({ follow, on }) => [
  follow(lastOrderCall, { answered: (order) => order }),
  on(customerChanged, () => unknown),
])
