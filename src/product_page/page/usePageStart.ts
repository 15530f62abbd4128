import { useEffect } from 'react'
import { orElse } from '../../core/failures'
import { useLoad } from '../../core/loading'
import { currentRoute } from '../store/navigation'
import type { PageStore } from '../store/productState'
import type { PageProperties } from './PageProperties'
import { runLoaders, type Routes } from './routes'
import { startPage } from './startPage'

/** Prepares the page, then has its screen load. Gives whether the page may show: it does even if that fails. */
export function usePageStart(store: PageStore, properties: PageProperties, routes: Routes) {
  const { status } = useLoad('start', () => startPage(store, properties)).state
  useEffect(() => {
    if (status !== 'ready') return
    const name = currentRoute(store.getState().nav)?.routeName
    void orElse('ProductPage', undefined, () => runLoaders(routes, name, store))
  }, [status, store, routes])
  return status !== 'loading'
}
