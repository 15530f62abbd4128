import { useSyncExternalStore } from 'react'
import { EventManager } from './EventManager'
import { useIsCovered } from './ShellScreen'

type Follow = (tell: () => void) => () => void

/**
 * Whether nothing lies over the component's screen. `followMoves` subscribes to moves that the shell doesn't know of,
 * such as those within a feature.
 */
export function useIsUncovered(followMoves?: Follow) {
  const isCovered = useIsCovered()
  const follow: Follow = (tell) => {
    const stop = followMoves?.(tell)
    // `ShellScreen` listens to the same event, and must be up to date first.
    const screens = EventManager.addListener('screenDidAppear', () => queueMicrotask(tell))
    return () => {
      stop?.()
      screens.remove()
    }
  }
  return useSyncExternalStore(follow, () => !isCovered())
}
