import { createDomain } from './domainEntry'
import type { CartRecord, CartStore, Summary } from './records'

/** The cart, what it costs, and the stores of its lines. */
export const { actionTypes, actionCreators, reducer } = createDomain<{
  CART: CartRecord
  SUMMARY: Summary
  STORES: CartStore[]
}>(['CART', 'SUMMARY', 'STORES'])
