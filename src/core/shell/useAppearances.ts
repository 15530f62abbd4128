import { useEffect, useEffectEvent, useRef } from 'react'
import { EventManager } from './EventManager'

/** Calls `report` each time the shell's screen appears, until the returned function is called. */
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
