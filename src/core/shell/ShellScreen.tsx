import { createContext, useContext, useLayoutEffect, type ReactNode } from 'react'
import { osName } from '../../platform/os'
import { ToastHost } from '../../platform/ToastHost'
import { EventManager, screenOf } from './EventManager'

const IsCovered = createContext<() => boolean>(() => false)

/** The ids of the screens that the shell shows, the one in front last. */
let shown: string[] = []
const leave = (id: string) => {
  shown = shown.filter((one) => one !== id)
}
const comeToFront = (id: string) => {
  leave(id)
  shown.push(id)
}

/** One of the shell's screens. What stands in it can ask whether another screen lies over it. */
export function ShellScreen({ id, children }: { id?: string; children: ReactNode }) {
  // A layout effect, so that the screen is registered before its content asks whether it is covered.
  useLayoutEffect(() => {
    if (!id) return
    comeToFront(id)
    const following = EventManager.addListener('screenDidAppear', (event) => {
      const inFront = screenOf(event)
      if (inFront) comeToFront(inFront)
    })
    return () => {
      following.remove()
      leave(id)
    }
  }, [id])
  return (
    <Coverable isCovered={() => id !== undefined && shown.at(-1) !== id}>
      {children}
      {osName === 'ios' && <ToastHost />}
    </Coverable>
  )
}

/** Something that can be covered, such as a screen. It also counts as covered while what contains it is covered. */
export function Coverable({ isCovered, children }: { isCovered: () => boolean; children: ReactNode }) {
  const isHolderCovered = useIsCovered()
  return <IsCovered value={() => isHolderCovered() || isCovered()}>{children}</IsCovered>
}

/** Tells, when it is called, whether another screen lies over the component's own. */
export const useIsCovered = () => useContext(IsCovered)
