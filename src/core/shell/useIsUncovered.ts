import { useSyncExternalStore } from 'react'
import { EventManager } from './EventManager'
import { useIsCovered } from './ShellScreen'

type Follow = (tell: () => void) => () => void

/** Whether nothing lies over the component's screen. `followMoves` tells of moves that the shell doesn't see. */
export function useIsUncovered(followMoves?: Follow) {
  const isCovered = useIsCovered()
  const follow: Follow = (tell) => {
    const stop = followMoves?.(tell)
    // The screens themselves hear of it, too, and must do so first.
    const screens = EventManager.addListener('screenDidAppear', () => queueMicrotask(tell))
    return () => {
      stop?.()
      screens.remove()
    }
  }
  return useSyncExternalStore(follow, () => !isCovered())
}
