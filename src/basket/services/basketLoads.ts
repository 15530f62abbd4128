import type { UnknownAction } from '@reduxjs/toolkit'
import { createRunner, type Run, type Runner } from '../../core/loading'
import { onCustomerChange } from '../../core/session'
import { basketStore } from '../store/basketStore'

/** A load also cancels older loads of the levels after its own, which depend on it. */
type Level = 'basket' | 'delivery' | 'summary'
export type BasketLoad = Run<UnknownAction>

/** Loads that write into the basket's store: the latest request wins, and a change of customer cancels them all. */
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
