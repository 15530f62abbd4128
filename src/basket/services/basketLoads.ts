import type { UnknownAction } from '@reduxjs/toolkit'
import { createRunner, type Run, type Runner } from '../../core/loading'
import { onCustomerChange } from '../../core/session'
import { basketStore } from '../store/basketStore'

/** The whole basket, its delivery, its sums: a load also ends older ones of what depends on it. */
type Level = 'basket' | 'delivery' | 'summary'
export type BasketLoad = Run<UnknownAction>

/** Loads that write into the basket's store. The newest wins; a former customer's never write. */
export function storeLoads<Kind extends string = never>(...levels: Kind[]) {
  let loads: Runner<UnknownAction, Kind> | undefined
  return () => {
    if (loads) return loads
    loads = createRunner((action) => void basketStore.dispatch(action), ...levels)
    onCustomerChange(loads.cancel)
    return loads
  }
}

export const basketLoads = storeLoads<Level>('basket', 'delivery', 'summary')
