import { useEffect, useEffectEvent, useRef } from 'react'
import { useIsCovered } from '../../core/shell'
import { addNativeListener, closeShellContainer, nativeDispatch } from '../shell/nativeBridge'
import { currentRoute, navigateBack } from '../store/navigation'
import { pageLoad } from '../store/pageLoad'
import type { PageStore } from '../store/productState'
import { usePageState } from '../store/usePageState'

/** Synchronises the shell's title and back button with the page's screens. Returns the function to go back. */
export function useShellBar(store: PageStore, ready: boolean) {
  const nav = usePageState((state) => state.nav)
  const before = useRef(nav.index)

  const isCovered = useIsCovered()
  function goBack() {
    if (store.getState().nav.index) store.dispatch(navigateBack())
    else closeShellContainer()
  }
  const pressBack = useEffectEvent(() => {
    if (!isCovered()) goBack()
  })
  useEffect(() => {
    const subscription = addNativeListener('NavigationEvent', () => pressBack())
    return () => subscription.remove()
  }, [])

  useEffect(() => {
    if (nav.index < before.current) store.dispatch(pageLoad())
    before.current = nav.index
  }, [store, nav.index])

  useEffect(() => {
    if (ready) nativeDispatch('NavigationEvent', { title: currentRoute(nav)?.params.title ?? '' })
  }, [ready, nav])
  return { goBack }
}
