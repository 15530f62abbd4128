import { NavigationContext } from '@react-navigation/native'
import { useContext, useSyncExternalStore } from 'react'
import { EventManager, useIsCovered } from '../shell'

/** Whether nothing lies over the component's screen: for dialogs, which would cover whatever is in front. */
export function useIsInFront() {
  const isCovered = useIsCovered()
  const navigation = useContext(NavigationContext)
  function follow(tell: () => void) {
    const moves = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, tell))
    // The screens themselves hear of it, too, and must do so first.
    const screens = EventManager.addListener('screenDidAppear', () => queueMicrotask(tell))
    return () => {
      for (const stop of moves) stop?.()
      screens.remove()
    }
  }
  return useSyncExternalStore(follow, () => !isCovered())
}
