import { useEffect } from 'react'
import { orElse } from '../../core/failures'
import { useLoad } from '../../core/loading'
import { inTime } from '../../core/timing'
import { currentRoute } from '../store/navigation'
import type { PageStore } from '../store/productState'
import type { PageProperties } from './PageProperties'
import { runLoaders, type Routes } from './routes'
import { startPage } from './startPage'

/** If the shell hasn't answered after this time (ms), the page shows anyway. */
const longestWait = 10_000

/**
 * Prepares the page, then runs its screen's loaders. Returns whether the page may show, which it does even after a
 * failure.
 */
export function usePageStart(store: PageStore, properties: PageProperties, routes: Routes) {
  const { status } = useLoad('start', () =>
    inTime(startPage(store, properties), undefined, longestWait),
  ).state
  useEffect(() => {
    if (status !== 'ready') return
    const name = currentRoute(store.getState().nav)?.routeName
    void orElse('ProductPage', undefined, () => runLoaders(routes, name, store))
  }, [status, store, routes])
  return status !== 'loading'
}
