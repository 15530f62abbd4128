import { useEffect, useEffectEvent, useRef } from 'react'
import { EventManager } from '../../core/shell'
import { onBackKey } from '../../platform/backKey'

/** Reports each appearance of the shell's screen, until the function that it gives is called. */
export function useAppearances(screenId: string | undefined, report: () => void) {
  const following = useRef<{ remove: () => void }>(null)
  const tell = useEffectEvent(report)
  useEffect(() => {
    if (!screenId) return
    following.current = EventManager.addScreenDidAppearListener(screenId, () => tell())
    return () => following.current?.remove()
  }, [screenId])
  return () => following.current?.remove()
}

/** Acts on the phone's back key, but not while another of the shell's screens lies over this one. */
export function useBackKey(screenId: string | undefined, onBack: () => void) {
  const act = useEffectEvent(onBack)
  useEffect(() => {
    let inFront = true
    const following = EventManager.addListener('screenDidAppear', ({ screen_id, configs }) => {
      inFront = (screen_id ?? configs?.screen_id) === screenId
    })
    const listening = onBackKey(() => {
      if (inFront) act()
      return inFront
    })
    return () => {
      following.remove()
      listening.remove()
    }
  }, [screenId])
}
