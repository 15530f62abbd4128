/*
 * Connects the page's navigation state with the shell: back presses come in, titles go out. Both
 * directions depend on nav in the store, whose index tells how deep the customer is.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { useIsCovered } from '../../core/shell'
import { addNativeListener, closeShellContainer, nativeDispatch } from '../core/bridge/nativeBridge'
import { currentRoute, navigateBack } from '../store/navigation'
import { pageLoad } from '../store/pageLoad'
import type { PageStore } from '../store/productStore'
import { usePageState } from '../store/usePageState'

/** Keeps the shell's title and back button in step with the page's screens. */
export function useShellBar(store: PageStore, ready: boolean) {
  const nav = usePageState((state) => state.nav)
  const before = useRef(nav.index)

  const isCovered = useIsCovered()
  // An effect event sees the latest store and isCovered, so the listener below can be added once
  // and still act on current values.
  const goBack = useEffectEvent(() => {
    if (isCovered()) return
    // Index 0 is the first screen, with nothing to go back to, so the container closes instead.
    if (store.getState().nav.index) store.dispatch(navigateBack())
    else closeShellContainer()
  })
  useEffect(() => {
    const subscription = addNativeListener('NavigationEvent', () => goBack())
    return () => subscription.remove()
  }, [])

  useEffect(() => {
    // Going from index 2 to 1 reports a page load again; going from 1 to 2 does not.
    if (nav.index < before.current) store.dispatch(pageLoad())
    before.current = nav.index
  }, [store, nav.index])

  useEffect(() => {
    if (ready) nativeDispatch('NavigationEvent', { title: currentRoute(nav)?.params.title ?? '' })
  }, [ready, nav])
}
