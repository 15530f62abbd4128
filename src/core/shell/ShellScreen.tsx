import { createContext, useContext, useEffect, type ReactNode } from 'react'
import { EventManager, screenOf } from './EventManager'

const ScreenId = createContext<string | undefined>(undefined)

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
  useEffect(() => {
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
  return <ScreenId value={id}>{children}</ScreenId>
}

/** Tells, when it is called, whether another of the shell's screens lies over the component's own. */
export function useIsCovered() {
  const id = useContext(ScreenId)
  return () => id !== undefined && shown.at(-1) !== id
}
