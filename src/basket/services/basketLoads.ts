import type { UnknownAction } from '@reduxjs/toolkit'
import { createRunner, type Run, type Runner } from '../../core/loading'
import { onCustomerChange } from '../../core/session'
import { basketStore } from '../store/basketStore'

/** The whole basket, its delivery, its sums: a load also ends older ones of what depends on it. */
type Level = 'basket' | 'delivery' | 'summary'
export type BasketLoad = Run<UnknownAction>

let loads: Runner<UnknownAction, Level> | undefined

/** The loads that write into the basket's store. Of each kind the newest wins; a former customer's never write. */
export function basketLoads() {
  if (loads) return loads
  loads = createRunner((action) => void basketStore.dispatch(action), 'basket', 'delivery', 'summary')
  onCustomerChange(loads.cancel)
  return loads
}
