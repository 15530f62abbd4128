import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, type RefObject } from 'react'
import type { WebPageProps } from './WebPage'

type Moves = Pick<WebPageProps, 'mayOpen' | 'script' | 'onLoading' | 'onCanGoBack' | 'onFailure' | 'ref'>

/** Follows the navigation of a frame, as the phone's web view does. Only the preview's own pages can be observed. */
export function useFrameMoves(frame: RefObject<HTMLIFrameElement | null>, address: string, moves: Moves) {
  // The frame's own history: that of the window would lead out of the preview.
  useImperativeHandle(moves.ref, () => ({
    back: () => void frame.current?.contentWindow?.navigation.back(),
  }))
  const leave = useEffectEvent((event: NavigateEvent) => {
    if (event.destination.sameDocument) return
    const isNew = event.navigationType !== 'traverse'
    if (isNew && moves.mayOpen?.(event.destination.url) === false) event.preventDefault()
    else moves.onLoading?.(true)
  })
  const tellSteps = useEffectEvent(({ navigation }: Window) => moves.onCanGoBack?.(navigation.canGoBack))
  const arrive = useEffectEvent((page: Document | null, view: Window | null) => {
    moves.onLoading?.(false)
    if (!navigator.onLine) moves.onFailure?.()
    if (!page || !view) return
    const [load] = view.performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
    if (load && load.responseStatus >= 500) moves.onFailure?.()
    if (!moves.script) return
    const text = bridge + moves.script
    page.body.append(Object.assign(page.createElement('script'), { text }))
  })
  const begin = useEffectEvent((_address: string) => moves.onLoading?.(true))
  useEffect(() => begin(address), [address])
  // A layout effect, since an ordinary one may run after the first page has loaded.
  useLayoutEffect(() => {
    const shown = frame.current!
    let followed: Document | undefined
    /** Follows a page's navigation from its first moment on: it can be used while its pictures load. */
    function follow() {
      const { contentDocument: page, contentWindow: view } = shown
      if (!page || !view || page === followed) return
      followed = page
      view.navigation.addEventListener('navigate', (event) => leave(event))
      view.navigation.addEventListener('currententrychange', () => tellSteps(view))
      tellSteps(view)
      followNext()
    }
    /** The next page is in the frame right after the `pagehide` event of the one before. */
    const followNext = () =>
      shown.contentDocument?.defaultView?.addEventListener('pagehide', () => setTimeout(follow), {
        once: true,
      })
    function load() {
      follow()
      arrive(shown.contentDocument, shown.contentWindow)
    }
    followNext()
    shown.addEventListener('load', load)
    return () => shown.removeEventListener('load', load)
  }, [frame])
}

/**
 * What a phone's web view offers its pages for sending messages. It runs as the page's own script, so that the frame is
 * known as the sender.
 */
const bridge = `window.ReactNativeWebView = { postMessage: function (text) { parent.postMessage(text, '*') } };`
