/*
 * Keeps the last order, the login flag and the customer's id together in one entry. The answer to
 * the call supplies the order, the login actions copy the entry and change only their own fields,
 * and a change of customer puts the initial entry back.
 */
import { createAction } from '@reduxjs/toolkit'
import { defineCall } from '../calls/defineCall'
import { entrySlice, type CallFlags } from '../calls/follow'
import { customerChanged } from './customerChanged'

/** The status of the customer's last order, with dates such as "25/12". */
type LastOrder = {
  readonly haveOrder: boolean
  readonly orderDate?: string
  readonly deliveryPromissedDate?: string
  readonly deliveredDate?: string
  readonly productImage?: string
  readonly statusPayment?: string
  readonly orderMessage?: string
}
type Login = { readonly isLogged?: boolean; readonly customerId?: string }
export const lastOrderCall = defineCall<LastOrder, unknown>('FETCH_LAST_ORDER', { ofCustomer: true })
export const isCustomerLogged = createAction('IS_CUSTOMER_LOGGED')
export const customerLogged = createAction<{ customerId: string }>('CUSTOMER_LOGGED')
export const customerNotLogged = createAction('CUSTOMER_NOT_LOGGED')

/**
 * `isLogged` is left out, so it is undefined, not false, until one of the login actions arrives.
 */
const unknown: CallFlags & LastOrder & Login = { haveOrder: false }
/**
 * `customerNotLogged` only lowers the flag: the order and `customerId` stay until
 * `customerChanged`.
 */
export const lastOrder = entrySlice(unknown, ({ follow, on }) => [
  follow(lastOrderCall, { answered: (order) => order }),
  on(isCustomerLogged, (order) => ({ ...order, isLogged: false })),
  on(customerLogged, (order, { customerId }) => ({ ...order, customerId, isLogged: true })),
  on(customerNotLogged, (order) => ({ ...order, isLogged: false })),
  on(customerChanged, () => unknown),
])
