import { NavigationContext } from '@react-navigation/native'
import { useContext } from 'react'
import { useIsUncovered } from '../shell'

/** Whether nothing lies over the component's screen. Dialogs that open by themselves wait for it. */
export function useIsInFront() {
  const navigation = useContext(NavigationContext)
  return useIsUncovered((tell) => {
    const moves = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, tell))
    return () => {
      for (const stop of moves) stop?.()
    }
  })
}
