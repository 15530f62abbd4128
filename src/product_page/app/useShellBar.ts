import { useEffect, useRef } from 'react'
import { addNativeListener, closeShellContainer, nativeDispatch } from '../core/bridge/nativeBridge'
import { currentRoute, navigateBack } from '../store/navigation'
import { pageLoad } from '../store/pageLoad'
import type { PageStore } from '../store/productStore'
import { usePageState } from '../store/usePageState'

/** The open pages: the last one is in front. */
const openPages: PageStore[] = []

/** Keeps the shell's title and back button in step with the page's screens. */
export function useShellBar(store: PageStore, ready: boolean) {
  const nav = usePageState((state) => state.nav)
  const before = useRef(nav.index)

  useEffect(() => {
    openPages.push(store)
    const subscription = addNativeListener('NavigationEvent', () => {
      if (openPages.at(-1) !== store) return
      if (store.getState().nav.index) store.dispatch(navigateBack())
      else closeShellContainer()
    })
    return () => {
      subscription.remove()
      openPages.splice(openPages.indexOf(store), 1)
    }
  }, [store])

  useEffect(() => {
    if (nav.index < before.current) store.dispatch(pageLoad())
    before.current = nav.index
  }, [store, nav.index])

  useEffect(() => {
    if (ready) nativeDispatch('NavigationEvent', { title: currentRoute(nav)?.params.title ?? '' })
  }, [ready, nav])
}
